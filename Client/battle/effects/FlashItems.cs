namespace com.stonecrow.vyr.scenes.battle.effects;

public interface IFlashPrefabSettingsDestroyObserver
{
    void OnFlashDestroy();
}

/// <summary>An effect that is switched on and off. Once off it fades and then goes back to the pool, unless it is switched on before.</summary>
public abstract class AbstractFlashItem : AbstractFlashPrefabSettings
{
    private IFlashPrefabSettingsDestroyObserver? m_destroyObserver;

    public float LifetimeAfterStopEmission { get; private set; }

    /// <summary>Once stopped it can't go on.</summary>
    public virtual bool IsRequiresNewInstance => false;

    public void Initiate(IFlashPrefabSettingsDestroyObserver destroyObserver)
    {
        ReportIf(IsDestroyed, ".Initiate::IsDestroyed == true");
        ReportIf(m_destroyObserver is not null, ".Initiate::m_destroyObserver != null");
        m_destroyObserver = destroyObserver;
    }

    public void UnsubscribeDestroyObserver() => m_destroyObserver = null;

    public void StartEmission()
    {
        ReportIf(IsDestroyed, ".StartEmission::IsDestroyed == true");
        StopDelayedDestroy();
        DoStartEmission();
    }

    public void StopEmission()
    {
        DoStopEmission();
        StartDelayedDestroy(LifetimeAfterStopEmission);
    }

    public override void Destroy()
    {
        SCDebug.AssertIsNull(m_destroyObserver);
        base.Destroy();
    }

    protected abstract float CalculateLifetime();

    protected abstract void DoStartEmission();

    protected abstract void DoStopEmission();

    protected override void OnCreated() => LifetimeAfterStopEmission = LimitLifetime(CalculateLifetime(), "Prefab");

    protected override void OnDisabled() => FlashDestroy();

    protected override void OnFlashDestroy()
    {
        m_destroyObserver?.OnFlashDestroy();
        m_destroyObserver = null;
    }

    private void ReportIf(bool isMisused, string misuse)
    {
        if (isMisused)
            SCDebug.ErrorContext(GetType().Name + misuse, SceneObject);
    }
}

/// <summary>Particles and clips; it stays until the last particle has gone.</summary>
public class FlashPrefabSettings : AbstractFlashItem
{
    [FromTemplate] private ClipPlayer[] m_animations = [];

    // Above 0 it counts instead of the particles' lives.
    [FromTemplate] private float m_lifetime;

    protected ParticleEmitter[] Emitters { get; private set; } = [];

    protected override void OnCreated()
    {
        Emitters = GetComponentsInChildren<ParticleEmitter>();
        base.OnCreated();
    }

    protected override float CalculateLifetime() => m_lifetime > 0 ? m_lifetime : LongestLife(Emitters);

    protected override void DoStartEmission() => Switch(true);

    protected override void DoStopEmission() => Switch(false);

    private void Switch(bool on)
    {
        SetEmission(Emitters, on);
        EmberUtils.SetEnabledBehaviours(m_animations, on);
    }
}

/// <summary>Vanishes as soon as it is switched off.</summary>
public class FlashInstantlyStoppableItem : FlashPrefabSettings
{
    protected override float CalculateLifetime() => 0;
}

/// <summary>A trail. Once stopped it stays where it is and fades, while what drew it goes on.</summary>
public class TrailRendererPrefabSettings : AbstractFlashItem
{
    private TrailRenderer[] m_trails = [];
    private (Vector3 Position, Quaternion Rotation)? m_stay;

    public override bool IsRequiresNewInstance => true;

    protected override void OnCreated()
    {
        m_trails = GetComponentsInChildren<TrailRenderer>();
        base.OnCreated();
    }

    protected override float CalculateLifetime() => m_trails.Select(trail => trail.Time).DefaultIfEmpty().Max();

    protected override void DoStartEmission()
    {
        m_stay = null;
        Array.ForEach(m_trails, static trail => trail.Clear());
    }

    protected override void DoStopEmission() => m_stay = (Transform.Position, Transform.Rotation);

    protected override void OnLateUpdate()
    {
        if (m_stay is { } place)
            (Transform.Position, Transform.Rotation) = place;
    }
}
