/*
 * Templates give a component its shader and material here, and a clip changes the alpha and colour
 * of a mesh. The constructor clones the model, which enables Starter, so "fade" has been started
 * before a test body runs.
 */
using Engine;

namespace Engine.Tests;

/// <summary>What templates and clips do to meshes.</summary>
public sealed class LookTests : IDisposable
{
    const string Model = """
        model thing : Starter
          + Starter shader=entity-clear material=glow:ff0000
          group body
            mesh hull
              box
          clip idle 1 loop default
          clip fade 1 hold
            body.alpha 0:1 1:0
            body.color 0:00ff00
        """;

    readonly EngineHost host = EngineHost.Headless();
    readonly SceneObject thing;
    readonly ClipPlayer player;

    public LookTests()
    {
        thing = SceneObject.Clone(Templates.Read(Model));
        player = thing.GetComponent<ClipPlayer>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Fields_take_shaders_and_coloured_materials()
    {
        Starter starter = thing.GetComponent<Starter>()!;
        Assert.Same(Shader.Find("entity-clear"), starter.shader);
        // "glow:ff0000" names a kind of material and its colour; glow shows in _Adds being 1.
        Assert.Equal((Color.Red, 1), (starter.material.Color, starter.material.GetFloat("_Adds")));
    }

    [Fact]
    public void A_clip_that_a_hook_starts_stays_and_fades_meshes()
    {
        host.Step(0);
        host.Step(0.25f);
        Renderer hull = thing.GetComponentInChildren<Renderer>()!;
        Assert.Equal((true, false), (player.IsPlaying("fade"), player.IsPlaying("idle")));
        // A quarter of the second has passed, so alpha has gone from 1 to 0.75.
        Assert.Equal((0.75f, Color.Green), (hull.Alpha, hull.OwnColor));
    }

    [Fact]
    public void Hiding_ends_the_clips_of_a_player_that_is_switched_off()
    {
        // Starter is switched off too, or it would play "fade" again when the object is shown.
        player.Enabled = thing.GetComponent<Starter>()!.Enabled = false;
        thing.SetActive(false);
        thing.SetActive(true);
        player.Enabled = true;
        Assert.Equal((false, true), (player.IsPlaying("fade"), player.IsPlaying("idle")));
    }

    sealed class Starter : SceneComponent
    {
        [FromTemplate] public Shader shader = null!;
        [FromTemplate] public Material material = null!;

        /// <summary>
        /// Runs while the object appears, just when the default clip "idle" would start; the clip
        /// chosen here has to win.
        /// </summary>
        protected override void OnEnabled() => GetComponent<ClipPlayer>()!.Play("fade");
    }
}
