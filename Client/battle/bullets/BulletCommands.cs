/*
 * Carries a bullet from the battle model to its view in three commands: creation, targeting and
 * explosion. Initiate copies what is needed out of the model's Bullet, and Apply works from these
 * copies and from ids that it looks up in ClientBattleContext. Creation must come first, as the
 * other two find the view by the same BulletId and do nothing to it when it is not found.
 * Targeting may come more than once in a flight.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public abstract class BulletCommand : InstantCommand
{
    protected int BulletId { get; set; }

    /// <summary>0 for none and for a point of the ground.</summary>
    protected static int TargetIdOf(Bullet bullet) => bullet.Obj is { DynCategory: not DynamicCategory.DYNAMIC_CATEGORY_EMPTY_TARGET } target ? target.Id : 0;

    /// <summary>A slow bullet may outlast what it was aimed at.</summary>
    protected static IEntityLiving? FindTarget(int id) => ClientBattleContext.Dynamics.GetValueOrNull(id);

    /// <summary>Those that were in flight when the battle was restored have no view.</summary>
    protected ClientBullet? FindBullet()
    {
        var bullet = ClientBattleContext.Bullets.GetValueOrNull(BulletId);
        // Only an id that is not listed in IgnoreEntityIds is reported. The result is null in both
        // cases, and the callers then skip the bullet.
        if (bullet == null && !ClientBattleContext.IgnoreEntityIds.Contains(BulletId))
            SCDebug.Error("ClientBullet is not found in the dictionary", new ClientEventPairList { { CEParamNameI.BulletId, BulletId } });
        return bullet;
    }
}

/// <summary>Whatever is wrong with its template, a shot that has a muzzle gets a bullet.</summary>
public sealed class LCBulletCreate : BulletCommand, IInitiate<Bullet, Weapon>
{
    private int m_shooterId, m_targetId, m_weaponIndex, m_shootIndex;
    private WeaponType m_prototype = null!;
    private bool m_missed;
    private long m_bulletIndex;

    public void Initiate(Bullet bullet, Weapon weapon)
    {
        (BulletId, m_shooterId, m_targetId, m_prototype) = (bullet.Id, bullet.Subj.Id, TargetIdOf(bullet), bullet.WeType);
        (m_missed, m_shootIndex, m_bulletIndex) = (bullet.Missed, bullet.ShootIndex, ClientBattleContext.Statistics.BattleEntityIndexes.BulletIndex);
        // The weapon travels as its place in the shooter's list. Apply uses that number in the
        // view's own Weapons, so both lists must have the same order.
        m_weaponIndex = bullet.Subj switch { Unit unit => unit.Weapons.IndexOf(weapon), Building building => building.Weapons.IndexOf(weapon), _ => -1 };
        if (bullet.Subj is not (Unit or Building))
            SCDebug.Error("LCBulletCreate::The shooter is not a unit or a building");
    }

    public override void Destroy() => m_prototype = null!;

    protected override void Apply()
    {
        var shooter = ClientBattleContext.Dynamics.GetValue(m_shooterId);
        // The next muzzle is asked for only when there is no current one. Without a weapon or a
        // muzzle there is no place to start from, so no bullet is made.
        if (!shooter.Weapons[m_weaponIndex].IsAlive(out var weapon) || (weapon.CurrentMuzzle ?? weapon.GetNextMuzzle()) is not { } muzzle)
        {
            SCDebug.Error("Failed to get the next muzzle", new ClientEventPairList { { CEParamNameI.BulletId, BulletId }, { CEParamNameS.Shooter, shooter } });
            return;
        }
        var model = MakeModel(muzzle.Position, BattleMap3DUtils.OrientateBullet(muzzle.Orientation));
        // The bare object from MakeModel also comes through here and gets its ClientBullet below.
        if (!model.GetComponent<ClientBullet>().IsAlive(out var bullet))
        {
            SCDebug.ErrorContext("Component ClientBullet is not found", model);
            bullet = model.AddComponent<ClientBullet>();
        }
        // A shot out of the fog at an allied unit is visible all the way, while one between two
        // enemies, fired by a shooter that the player can't see, depends on the fog.
        var concernsPlayer = shooter.IsVisibleForUser || BattleEntityUtils.IsAllyEntity(shooter)
            || (FindTarget(m_targetId) is { } target && BattleEntityUtils.IsAllyEntity(target));
        bullet.Initiate(BulletId, shooter, m_prototype, concernsPlayer ? ClientBulletVisibleStyle.VisibleAlways : ClientBulletVisibleStyle.VisibleIfNotFogged,
            muzzle, m_missed, m_shootIndex);
    }

    private SceneObject MakeModel(Vector3 position, Quaternion rotation)
    {
        // Three failures lead to the bare object: no fire type, no prefab, and a pool that returns
        // nothing. The first two are logged by FindPrefab as well.
        if (FindPrefab().IsAlive(out var prefab) &&
            ClientBattleContext.PoolController.Instantiate(prefab, new InstantiateLocation(Screen.BulletsNode, position, rotation)).IsAlive(out var model))
        {
            model.SetNumberedName("{0} ({1}:{2})", prefab.Name, m_bulletIndex, BulletId);
            return model;
        }
        SCDebug.Error("LCBulletCreate::The bullet is not instantiated", DescribeWeapon());
        var bare = new SceneObject($"bullet ({BulletId})");
        (bare.Transform.Position, bare.Transform.Rotation) = (position, rotation);
        return bare;
    }

    private SceneObject? FindPrefab()
    {
        if (m_prototype.Visual is not { } fireType)
        {
            SCDebug.Error("LCBulletCreate::The bullet fire type is not defined", DescribeWeapon());
            return null;
        }
        var prefab = ClientBattleContext.PrefabLoaderContext.GetFirePrefabs(fireType).Bullet;
        if (prefab == null)
            SCDebug.Error("LCBulletCreate::The bullet prefab is not found",
                new ClientEventPairList { { CEParamNameI.WeaponPrototypeId, m_prototype.Id }, { CEParamNameS.PrefabName, fireType.PrefBullet } });
        return prefab;
    }

    private ClientEventPairList DescribeWeapon() => new() { { CEParamNameI.WeaponPrototypeId, m_prototype.Id } };
}

public sealed class LCBulletTargeting : BulletCommand, IInitiate<Bullet>
{
    private int m_targetId, m_duration, m_durationNext, m_durationLong;
    private Vector3 m_rawTargetPosition, m_rawTargetPositionNext;
    private bool m_onTarget;

    public void Initiate(Bullet bullet)
    {
        // The model counts in ticks and the engine in milliseconds: with a tick of 100 ms, a
        // Duration of 3 becomes 300.
        var tick = LogicThread.ProcessLogicTimeout;
        (BulletId, m_targetId, m_onTarget) = (bullet.Id, TargetIdOf(bullet), bullet.OnTarget);
        (m_duration, m_durationLong, m_durationNext) = (bullet.Duration * tick, bullet.DurationLong * tick, bullet.DurationNext * tick);
        m_rawTargetPosition = BattleMap3DUtils.LogicPointToWorldPoint(bullet.TargetX, bullet.TargetY);
        m_rawTargetPositionNext = BattleMap3DUtils.LogicPointToWorldPoint(bullet.TargetXNext, bullet.TargetYNext);
    }

    protected override void Apply()
    {
        // Without a next duration the engine divides the elapsed time by this one, so zero would
        // give no usable position.
        SCDebug.Assert(m_duration > 0);
        // A target that no longer exists is passed as null, and the engine then aims at the raw
        // position on the ground.
        if (FindBullet().IsAlive(out var bullet))
            bullet.BulletEngine.Targeting(
                FindTarget(m_targetId), m_rawTargetPosition, m_duration, m_durationLong, m_onTarget, m_rawTargetPositionNext, m_durationNext);
    }
}

public sealed class LCBulletExplode : BulletCommand, IInitiate<Bullet, sbyte>
{
    private const int ConfederationBomb = 66, ResistanceBomb = 166;

    private int m_hitDynamicId;
    private sbyte m_targetType;

    /// <summary>A miss at an aircraft just vanishes, unless a naval turret fired it.</summary>
    public static bool IsWithoutExplosion(AbstractBulletEngine engine) =>
        engine is { Missed: true, TargetInfo.Prototype: UnitType { Category: UnitType.UNIT_CATEGORY_AIRCRAFT } } &&
        engine.ShooterInfo?.Prototype is not BuildingType { Type: BuildingType.BU_TYPE_NAVAL_TURRET };

    public void Initiate(Bullet bullet, sbyte targetType) => (BulletId, m_hitDynamicId, m_targetType) = (bullet.Id, bullet.HitId, targetType);

    protected override void Apply()
    {
        if (!FindBullet().IsAlive(out var bullet))
            return;
        // The id is normalized first, so both constants must be given in normalized form.
        if (EntityUtils.NormalizePrototypeId(bullet.Prototype.Id) is ConfederationBomb or ResistanceBomb)
            Screen.BattleVoicesPlayer.TryPlayBomberAfterBombingVoice(bullet.Transform.Position);
        var optimizator = BattleOptimizator.EffectOptimizator;
        // Explosion and funnel are enabled independently, so either can appear alone. With
        // neither, the value is the default, which the test below expects to equal None.
        var styles = (optimizator.IsBulletExplodeEnabled(bullet) ? ExplodeAndFunnelAnimationStyles.ExplodeEnable : default) |
            (optimizator.IsBulletFunnelEnabled(bullet) ? ExplodeAndFunnelAnimationStyles.FunnelEnable : default);
        // These two calls come before the early return, so they also run for a bullet that shows
        // neither explosion nor funnel.
        bullet.Free();
        bullet.PrefabSettings.Explode();
        // A miss vanishes here only if its last targeting named an aircraft. A shot at the ground
        // has no TargetInfo and so keeps its explosion.
        if (styles == ExplodeAndFunnelAnimationStyles.None || IsWithoutExplosion(bullet.BulletEngine))
            return;
        // The entity that was hit is looked up by its own id, not by that of the target. If it is
        // null, the engine falls back on the end of the flight or the ground.
        bullet.BulletEngine.GetExplosionPoint(FindTarget(m_hitDynamicId), out var point, out var rotation);
        AnimationHelper.CreateBulletExplodeAndFunnelAnimation(bullet, m_targetType, point, rotation, styles);
    }
}
