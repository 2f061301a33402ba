namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>Owns an effect from the moment that the pool hands it out, and gives it back exactly once.</summary>
public abstract class AbstractFlashPrefabSettings : StagehandUsageCheckable, IReusable
{
    protected const int HiddenLayer = 0;
    private const float LongestLifetime = 60;

    private float? m_destroyTime;

    public SceneObject GameObjectCache => SceneObject;
    public Transform TransformCache => Transform;
    public bool IsDestroyed { get; private set; }

    public virtual void Create() => IsDestroyed = false;

    public virtual void Destroy() => m_destroyTime = null;

    /// <summary>Takes the place of an earlier call. While a replay restarts nothing waits.</summary>
    public void StartDelayedDestroy(float destroyDelay)
    {
        if (ClientBattleContext.IsFlashFastDestroy)
            FlashDestroy();
        else if (!IsDestroyed)
            m_destroyTime = Clock.Time + destroyDelay;
    }

    public void StopDelayedDestroy() => m_destroyTime = null;

    public void FlashDestroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        m_destroyTime = null;
        try
        {
            OnFlashDestroy();
        }
        catch (Exception exception)
        {
            SCDebug.Exception(exception);
        }
        StopAllRoutines();

        // At the end of a scene the effect or the pool may have gone already.
        if (this != null && ClientBattleContext.PoolController != null)
            ClientBattleContext.PoolController.Destroy(SceneObject);
    }

    protected static float LongestLife(ParticleEmitter[] emitters) => emitters.Select(emitter => emitter.Lifetime.Max).DefaultIfEmpty().Max();

    protected static void SetEmission(ParticleEmitter[] emitters, bool emits)
    {
        foreach (var emitter in emitters)
            emitter.Emits = emits;
    }

    protected static void Play(ParticleEmitter[] emitters)
    {
        SetEmission(emitters, true);
        foreach (var emitter in emitters)
            emitter.Play(false);
    }

    /// <summary>Without clearing, their particles live to their end.</summary>
    protected static void Stop(ParticleEmitter[] emitters, bool clear)
    {
        foreach (var emitter in emitters)
        {
            emitter.Stop(false);
            if (clear)
                emitter.Clear(false);
        }
    }

    protected float LimitLifetime(float seconds, string kind)
    {
        if (seconds > LongestLifetime)
            SCDebug.WarningContext($"{GetType().Name}::{kind} '{Name}' too long lifetime ({seconds} sec)", this);
        return MathF.Min(seconds, LongestLifetime);
    }

    protected virtual void OnFlashDestroy()
    {
    }

    protected override void OnUpdate()
    {
        if (Clock.Time > m_destroyTime)
            FlashDestroy();
    }
}

/// <summary>Lies on a cell for a time, or until fog covers it.</summary>
public class TrashPrefabSettings : AbstractFlashPrefabSettings
{
    private ClientBattleCell? m_battleCell;

    [field: FromTemplate] public float Lifetime { get; private set; }

    public void Initiate(ClientBattleCell battleCell)
    {
        m_battleCell = battleCell;
        StartDelayedDestroy(Lifetime);
    }

    public override void Destroy()
    {
        m_battleCell = null;
        base.Destroy();
    }

    protected override void OnUpdate()
    {
        SCDebug.AssertIsNotNull(m_battleCell);
        if (m_battleCell!.FoggyState != BattleCellFoggyState.Clear)
            FlashDestroy();
        base.OnUpdate();
    }

    protected override void OnDisabled() => FlashDestroy();
}

/// <summary>Keeps a reused object from drawing a trail from its old place.</summary>
public class TrailRendererCleaner : SceneComponent, IReusable
{
    private TrailRenderer[] m_trailRenderers = [];

    public void Create()
    {
    }

    public void Destroy() => Array.ForEach(m_trailRenderers, static trail => trail.Clear());

    protected override void OnCreated() => m_trailRenderers = GetComponentsInChildren<TrailRenderer>(true);
}

/// <summary>An effect that takes the colour of the side that caused it.</summary>
public interface ISideExplosionPrefabSettings
{
    void Initiate(ClientBattleSide side);
}

public class NuclearMissilePrefabSettings : SceneComponent, ISideExplosionPrefabSettings
{
    [FromTemplate] private Renderer m_renderer = null!;
    private Material? m_ownMaterial;

    /// <summary>Begins with its own material: from the pool it comes in the colour of its last use.</summary>
    public void Initiate(ClientBattleSide side)
    {
        m_renderer.SharedMaterial = m_ownMaterial;
        BattleEmberUtils.HueRecoloringMaterial(null, side, m_renderer, side.Appearance.BuildingHue, side.Fraction);
    }

    protected override void OnCreated()
    {
        SCDebug.AssertIsNotNull(m_renderer);
        m_ownMaterial = m_renderer.SharedMaterial;
    }
}
