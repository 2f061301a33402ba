/*
 * Checks that GameObjectPoolController takes objects back, hands them out again and keeps to its
 * limits, and that ParticleManager plays its bursts through it. PoolProbe sits on the prefab and
 * writes down its Create and Destroy calls, so a test can see what the pool did to an object. An
 * object given back serves again after the next host.Step, so the tests step the engine between
 * giving back and asking anew.
 */
using com.stonecrow.common.objectpool;
using Engine;

namespace Client.Tests.common;

[Collection("engine")]
public sealed class PoolTests : IDisposable
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the engine is there before the pool and the
    /// prefab are made.
    /// </summary>
    private readonly EngineHost host = EngineHost.Headless();
    private readonly GameObjectPoolController pool = new SceneObject("ObjectPool").AddComponent<GameObjectPoolController>();
    private readonly SceneObject prefab = Templates.Read("effect spark : PoolProbe");

    public void Dispose() => host.Dispose();

    [Fact]
    public void What_is_given_back_serves_again_from_the_next_frame_on()
    {
        var first = pool.InstantiateStrictly(prefab);
        pool.Destroy(first);
        // Giving back twice must count once: the probe hears a single "destroy" in the end.
        pool.Destroy(first);
        Assert.False(first.ActiveInHierarchy);
        Assert.NotSame(first, pool.Instantiate(prefab));

        host.Step();
        var parent = new SceneObject("parent").Transform;
        parent.Position = new(10, 0, 0);
        // The place is relative to the parent: (10, 0, 0) and (1, 2, 3) give (11, 2, 3).
        Assert.Same(first, pool.Instantiate(prefab, new InstantiateLocation(parent, new System.Numerics.Vector3(1, 2, 3))));
        Assert.True(first.ActiveInHierarchy);
        Assert.Equal((new System.Numerics.Vector3(11, 2, 3), "spark(Unpooled)"), (first.Transform.Position, first.Name));
        Assert.Equal("create destroy create ", first.GetComponent<PoolProbe>()!.Heard);
    }

    [Fact]
    public void What_a_component_gives_back_on_its_own_way_back_is_not_lost()
    {
        SceneObject owner = pool.InstantiateStrictly(prefab), owned = pool.InstantiateStrictly(prefab);
        // The second object is given back while the pool is still busy with the first, yet both
        // must be under its Parent after the step.
        owner.GetComponent<PoolProbe>()!.WhenGivenBack = () => pool.Destroy(owned);
        pool.Destroy(owner);
        host.Step();
        Assert.Equal(2, pool.Parent.ChildCount);
    }

    [Fact]
    public void Settings_preload_their_share_and_limit_what_lives()
    {
        pool.Initiate(Templates.Read("part settings\n  + GameObjectPoolControllerSettings\n    pools prefab=@bul_empty preloadCount=3 maxInstanceCount=2"),
            150);
        var bullet = Templates.Find("bul_empty")!;
        // The share is 150 percent: 3 * 1.5 = 4.5, and 5 objects are made.
        Assert.Equal(5, pool.Parent.ChildCount);
        for (var i = 0; i < 5; i++)
            pool.InstantiateStrictly(bullet);
        // All five preloaded objects could be taken although maxInstanceCount is 2, but a sixth is
        // refused: Instantiate returns null and InstantiateStrictly throws.
        Assert.Null(pool.Instantiate(bullet));
        Assert.Contains("Reached limit", Assert.Throws<ObjectPoolException>(() => pool.InstantiateStrictly(bullet)).Message);
        Assert.Equal(5, pool.UsageStatistics["bul_empty"]);
    }

    [Fact]
    public void A_burst_keeps_its_player_for_one_frame_only()
    {
        var particles = pool.SceneObject.AddComponent<ParticleManager>();
        var burst = Templates.Find("hit_dirt")!;
        for (var frame = 0; frame < 4; frame++)
        {
            for (var i = 0; i < 3; i++)
                particles.Play(burst, new InstantiateLocation(null));
            host.Step();
        }
        // Twelve bursts in four frames need three players, as those of one frame serve again in
        // the next. Their particles live on, so each emitter ends with four bursts' worth.
        Assert.Equal(3, pool.UsageStatistics["hit_dirt"]);
        Assert.All(SceneObject.FindAll<ParticleEmitter>(), emitter => Assert.Equal(4 * emitter.Burst, emitter.ParticleCount));
    }
}

public sealed class PoolProbe : SceneComponent, IReusable
{
    public string Heard { get; private set; } = "";
    public Action? WhenGivenBack { get; set; }

    public new void Create() => Heard += "create ";

    public void Destroy()
    {
        Heard += "destroy ";
        WhenGivenBack?.Invoke();
    }
}
