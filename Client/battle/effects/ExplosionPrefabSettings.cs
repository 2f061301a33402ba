/*
 * Runs effects that play once: explosions, craters, muzzle flashes and composites of several
 * effects. The base class measures a Lifetime from particles and clips, plays the particles in
 * Create, and counts down to the end from Initiate, which the user has to call after taking the
 * effect. ExplosionPrefabSettings also enters itself in a list on its battle cell and leaves it
 * when its effective time is over or the effect ends. Those lists are borrowed from a shared pool
 * by the first effect in a cell and given back by the last. The attached kind and
 * FlashPositionerOnEntity instead follow a muzzle in the late update until their shooter is lost.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>Which list of a cell an effect counts in: what bursts, or what lies on the ground.</summary>
public enum FlashType : byte { None, Explosion, Funnel }

/// <summary>
/// The first two directions use the whole hit rotation; the AroundY pair uses just the heading of
/// the shot's rotation, which keeps the effect upright.
/// </summary>
public enum ExplosionRotationStyle : byte { NoRotation, ForwardRotation, BackwardRotation, ForwardRotationAroundY, BackwardRotationAroundY }

public enum AttachedExplosionRotationStyle : byte { NoRotation, ForwardRotation, BackwardRotation }

/// <summary>An effect that plays once from its beginning and lives as long as its particles and its clip.</summary>
public abstract class AbstractExplosionPrefabSettings : AbstractFlashPrefabSettings
{
    private ParticleEmitter[] m_particleSystems = [];

    /// <summary>
    /// In seconds, after LimitLifetime; Initiate uses it as the countdown.
    /// </summary>
    public float Lifetime { get; private set; }

    public override void Create()
    {
        base.Create();
        Play(m_particleSystems);
    }

    /// <summary>
    /// Mirrors Create: the particles are stopped before the base class lets go.
    /// </summary>
    public override void Destroy()
    {
        Stop(m_particleSystems, true);
        base.Destroy();
    }

    /// <summary>
    /// The particles already run since Create; this adds just the countdown.
    /// </summary>
    public void Initiate() => StartDelayedDestroy(Lifetime);

    /// <summary>
    /// Leaves the countdown as it is, so particles already out may finish.
    /// </summary>
    public void StopEmission() => SetEmission(m_particleSystems, false);

    protected override void OnCreated()
    {
        // The emitters must be gathered first, because CalculateLifetime reads them.
        m_particleSystems = GetComponentsInChildren<ParticleEmitter>();
        Lifetime = LimitLifetime(CalculateLifetime(), "Explosion");
    }

    /// <summary>
    /// The longest of the parts counts. An emitter with delay 0.5, duration 2 and longest particle
    /// life 1.5 needs 4 seconds, or 2 if its rate is 0, as the duration is then left out. With a
    /// clip of 3 seconds beside it the result stays 4; with neither emitters nor clips it is 0.
    /// </summary>
    protected virtual float CalculateLifetime() => m_particleSystems
        .Select(emitter => emitter.Delay + (emitter.Rate > 0 ? emitter.Duration : 0) + emitter.Lifetime.Max)
        .Concat(GetComponentsInChildren<ClipPlayer>().Select(player => player.DefaultClip != null ? player.DefaultClip.Length : 0))
        .DefaultIfEmpty().Max();
}

public class SelfDestroyablePrefabSettings : AbstractExplosionPrefabSettings;

/// <summary>An explosion or a crater. For its effective lifetime it counts in its cell, where it keeps weaker ones out.</summary>
public class ExplosionPrefabSettings : AbstractExplosionPrefabSettings
{
    /// <summary>
    /// An effect whose power is PowerFlashTestDisabled stays out of the cell's list altogether,
    /// while one of PowerDefault is entered.
    /// </summary>
    public const int PowerDefault = 0, PowerMaximum = int.MaxValue, PowerFlashTestDisabled = -1;

    [FromTemplate] private int m_cameraShakePower;
    /// <summary>
    /// Null while the effect is in no list, which makes repeated leaving harmless.
    /// </summary>
    private ClientBattleCell? m_battleCell;
    private FlashType m_flashType;
    private float m_leaveCellTime;

    [field: FromTemplate] public ExplosionRotationStyle RotationStyle { get; private set; }
    /// <summary>
    /// Seconds in the cell's list, apart from Lifetime: with 0.5 against a Lifetime of 3, the smoke
    /// drifts on for 2.5 seconds without counting there.
    /// </summary>
    [field: FromTemplate] public float EffectiveLifetime { get; private set; }
    [field: FromTemplate] public int Power { get; private set; } = PowerDefault;

    /// <summary>The oldest first; null when there are none.</summary>
    public static List<ExplosionPrefabSettings>? EffectsOf(ClientBattleCell cell, FlashType flashType) => flashType switch
    {
        FlashType.Explosion => cell.ExplosionEffects,
        FlashType.Funnel => cell.FunnelEffects,
        _ => throw new AssertException(flashType.ToString(), 0),
    };

    public void Initiate(Quaternion rotation, Quaternion hitRotation, ClientBattleCell battleCell, FlashType flashType)
    {
        // An instance must have left its old cell before it starts again; otherwise that cell's
        // list would keep an entry nobody can find.
        SCDebug.AssertIsNull(m_battleCell);
        if (Power != PowerFlashTestDisabled)
            AddSelfToCell(battleCell, flashType);
        // NoRotation keeps the rotation the instance was placed with. For a shot heading of 30
        // degrees, the AroundY styles give 30 and 210.
        Transform.Rotation = RotationStyle switch
        {
            ExplosionRotationStyle.NoRotation => Transform.Rotation,
            ExplosionRotationStyle.ForwardRotation => hitRotation,
            ExplosionRotationStyle.BackwardRotation => BattleMap3DUtils.InverseBulletOrientation(hitRotation),
            ExplosionRotationStyle.ForwardRotationAroundY => MathEx.AngleAxis(MathEx.ToEuler(rotation).Y, Axis.Up),
            ExplosionRotationStyle.BackwardRotationAroundY => MathEx.AngleAxis(MathEx.ToEuler(rotation).Y + 180, Axis.Up),
            _ => throw new ArgumentOutOfRangeException(nameof(RotationStyle)),
        };
        if (m_cameraShakePower >= 1)
            ClientBattleContext.Screen.CameraShakeController.NewShake(m_cameraShakePower, Transform.Position);
        Initiate();
    }

    public override void Destroy()
    {
        RemoveSelfFromCell();
        base.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Reported only; such an effect still plays, but its time to leave the cell has already
        // passed at the first update.
        if (EffectiveLifetime < 0)
            SCDebug.ErrorContext($"{GetType().Name}::Explosion '{Name}' too small effective lifetime ({EffectiveLifetime} sec)", this);
    }

    protected override void OnUpdate()
    {
        // Goes on being true after the time is over; the later calls return at once because the
        // cell is already null.
        if (Clock.Time > m_leaveCellTime)
            RemoveSelfFromCell();
        base.OnUpdate();
    }

    protected override void OnFlashDestroy() => RemoveSelfFromCell();

    /// <summary>
    /// Appending keeps the oldest first. The fields are set before SetEffects, which picks the list
    /// by m_flashType. FlashType.None throws in EffectsOf before anything has changed.
    /// </summary>
    private void AddSelfToCell(ClientBattleCell cell, FlashType flashType)
    {
        var effects = EffectsOf(cell, flashType) ?? ClientBattleContext.Pools.ListExplosionPrefabSettingsPool.Pop();
        (m_battleCell, m_flashType, m_leaveCellTime) = (cell, flashType, Clock.Time + EffectiveLifetime);
        effects.Add(this);
        SetEffects(cell, effects);
    }

    private void RemoveSelfFromCell()
    {
        if (m_battleCell is not { } cell)
            return;
        // Cleared before the list is touched, so a further call finds nothing to do.
        m_battleCell = null;
        var effects = EffectsOf(cell, m_flashType);
        if (effects == null || !effects.Remove(this) || effects.Count > 0)
            return;
        // The cell lets go of the list before the pool gets it, or two cells could come to share
        // one.
        SetEffects(cell, null);
        // The pools may already be gone; then the list is simply dropped.
        ClientBattleContext.Pools?.ListExplosionPrefabSettingsPool.Push(effects);
    }

    private void SetEffects(ClientBattleCell cell, List<ExplosionPrefabSettings>? effects)
    {
        if (m_flashType == FlashType.Funnel)
            cell.FunnelEffects = effects;
        else
            cell.ExplosionEffects = effects;
    }
}

/// <summary>An explosion of several effects, which the events of its clip start one after the other.</summary>
public class CompositeExplosionPrefabSettings : ExplosionPrefabSettings
{
    [FromTemplate] private float m_lifetime;
    private FlashPrefabCreator[] m_flashPrefabCreators = [];

    public override void Destroy()
    {
        // Switches the creators off so that their effects fade and the next use begins again with
        // the first.
        EmberUtils.SetEnabledBehaviours(m_flashPrefabCreators, false);
        base.Destroy();
    }

    /// <summary>
    /// Takes the first creator still off, in array order: with three creators, three clip events
    /// start them one by one.
    /// </summary>
    public void StartNextFlash() => EmberUtils.SetEnabledBehaviour(Array.Find(m_flashPrefabCreators, static creator => !creator.Enabled), true);

    protected override void OnCreated()
    {
        base.OnCreated();
        m_flashPrefabCreators = GetComponentsInChildren<FlashPrefabCreator>();
        EmberUtils.SetEnabledBehaviours(m_flashPrefabCreators, false);
    }

    /// <summary>
    /// Set in the template, because the creators' effects come from the pool later and can't be
    /// measured when this one is created.
    /// </summary>
    protected override float CalculateLifetime() => m_lifetime;
}

/// <summary>Follows a muzzle, until the shooter dies or takes another target.</summary>
public class AttachedExplosionPrefabSettings : AbstractExplosionPrefabSettings
{
    /// <summary>
    /// Kept in a field so that the delegate removed in Detach is the one that was added.
    /// </summary>
    private readonly ClientWeaponTargetChangedDelegate m_onTargetChanged;

    public AttachedExplosionPrefabSettings() => m_onTargetChanged = _ => Detach();

    [field: FromTemplate] public AttachedExplosionRotationStyle RotationStyle { get; private set; }
    public ClientEntityReference? ShooterRef { get; private set; }
    public ClientWeaponMuzzle? Muzzle { get; private set; }

    /// <summary>
    /// The direct call of OnLateUpdate puts the effect at the muzzle at once. If the shooter is
    /// already dead it detaches there, and the countdown still starts, so the effect ends in the
    /// usual way.
    /// </summary>
    public void Initiate(ClientEntityReference shooterRef, ClientWeaponMuzzle muzzle)
    {
        (ShooterRef, Muzzle) = (shooterRef, muzzle);
        muzzle.Weapon.OnTargetChanged += m_onTargetChanged;
        OnLateUpdate();
        Initiate();
    }

    /// <summary>
    /// Without Detach the weapon would go on holding and calling an effect that has ended.
    /// </summary>
    public override void Destroy()
    {
        Detach();
        base.Destroy();
    }

    protected override void OnLateUpdate()
    {
        if (ShooterRef == null || Muzzle == null)
            return;
        if (!ShooterRef.TryGetEntity<IEntityLiving>(out var shooter) || shooter.IsDead)
        {
            Detach();
            return;
        }
        Transform.Position = Muzzle.Position;
        Transform.Rotation = RotationStyle switch
        {
            AttachedExplosionRotationStyle.NoRotation => Transform.Rotation,
            AttachedExplosionRotationStyle.ForwardRotation => BattleMap3DUtils.OrientateBullet(Muzzle.Orientation),
            AttachedExplosionRotationStyle.BackwardRotation => BattleMap3DUtils.OrientateBullet(-Muzzle.Orientation),
            _ => throw new ArgumentOutOfRangeException(nameof(RotationStyle)),
        };
    }

    /// <summary>
    /// After this the effect stays where it last was and its particles run out. It can be called
    /// again, since the muzzle is null from the first time on.
    /// </summary>
    private void Detach()
    {
        if (Muzzle != null)
            Muzzle.Weapon.OnTargetChanged -= m_onTargetChanged;
        (ShooterRef, Muzzle) = (null, null);
        StopEmission();
    }
}

/// <summary>Keeps an effect on an entity for as long as that one's life lasts.</summary>
public class FlashPositionerOnEntity : StagehandUsageCheckable, IReusable
{
    private ClientEntityReference? m_shooterRef;
    private Transform? m_muzzle;

    public void Create() => Destroy();

    public void Destroy() => (m_shooterRef, m_muzzle) = (null, null);

    /// <summary>
    /// Both fields are set and cleared together, so a reference implies a muzzle.
    /// </summary>
    public void Initiate(ClientEntityReference shooterRef, Transform muzzle)
    {
        (m_shooterRef, m_muzzle) = (shooterRef, muzzle);
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        // The position alone is followed. Once the reference fails, both ends are forgotten and
        // the effect stays put until the next Initiate.
        if (m_shooterRef != null && m_shooterRef.CheckReference())
            Transform.Position = m_muzzle!.Position;
        else
            Destroy();
    }
}
