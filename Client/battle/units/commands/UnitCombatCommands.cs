namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCUnitDamage : UnitCommand, IInitiate<Unit, short, IShooter?, Bullet?>
{
    private ClientDamageType m_damageType;
    private IShooter? m_shooter;
    private int m_targetId;
    private WeaponType? m_weaponType;

    public void Initiate(Unit unit, short damageType, IShooter? shooter, Bullet? bullet) =>
        (UnitId, m_damageType, m_shooter, m_targetId, m_weaponType) = (unit.Id, (ClientDamageType)damageType, shooter, bullet?.ObjId ?? 0, bullet?.WeType);

    public override void Destroy() => (m_shooter, m_weaponType) = (null, null);

    protected override void Apply()
    {
        if (!ClientBattleContext.LogicCommandContext.Graphics.IsFastExecution)
            base.Apply();
    }

    protected override void Apply(ClientUnit unit)
    {
        unit.ShowHealthBar();
        if (m_damageType == ClientDamageType.Mine && BattleEntityUtils.IsOwnEntity(unit))
        {
            Screen.MinimapRenderer.UnitExplodedOnMine(unit);
            Voices.TryPlayExplodedOnMineVoice(unit);
        }
        else if (BattleEntityUtils.IsAllyEntity(unit))
        {
            Screen.MinimapRenderer.UnitAttacked(unit);
            Voices.TryPlayUnderDamageVoice(unit, m_shooter, m_damageType);
        }
        if (m_damageType == ClientDamageType.RAY && m_weaponType != null && m_targetId != UnitId
            && ClientBattleContext.Dynamics.GetValueOrNull(m_targetId) is { } first)
            AnimationHelper.CreateRayEffect(first, unit, m_weaponType);
        unit.LastDamageTick = ClientBattleContext.CurrentTick;
    }
}

/// <summary>Something at the next muzzle of a unit's weapon.</summary>
public abstract class UnitMuzzleCommand : UnitCommand, IInitiate<Unit, Weapon>
{
    private int m_targetId;
    private Vector3? m_targetPoint;

    protected int WeaponIndex { get; private set; }

    public void Initiate(Unit unit, Weapon weapon)
    {
        (UnitId, WeaponIndex, m_targetId) = (unit.Id, unit.Weapons.IndexOf(weapon), weapon.Obj?.Id ?? 0);
        m_targetPoint = weapon.Obj is EmptyTarget ground
            ? BattleMap3DUtils.CellToCenterCellWorldPoint(ground.X, ground.Y) + BattleMap3DUtils.LogicSizeToWorldSize(ground.Dx, ground.Dy)
            : null;
        SCDebug.Assert(WeaponIndex >= 0);
    }

    protected static bool IsOnlyHeard(ClientUnit unit) => !BattleOptimizator.EffectOptimizator.IsUnitFlareEnabled(unit);

    protected IClientVictimable? FindTarget() => m_targetPoint is { } point
        ? new ClientEmptyTarget(BattleMap3DUtils.GetPointOnSurfaceFast(point))
        : ClientBattleContext.Dynamics.GetValueOrNull(m_targetId);
}

/// <summary>A round of shots begins.</summary>
public sealed class LCUnitShoot : UnitMuzzleCommand
{
    protected override void Apply(ClientUnit unit)
    {
        unit.WeaponShoot(WeaponIndex);
        if (!unit.Weapons[WeaponIndex].IsAlive(out var weapon))
            return;
        weapon.LastShootTick = ClientBattleContext.CurrentTick;
        if (weapon.GetNextMuzzle() is { } muzzle)
            AnimationHelper.CreateShotStartAnimation(unit, weapon.Prototype, muzzle, muzzle.Rotation, IsOnlyHeard(unit), FindTarget());
    }
}

/// <summary>One shot leaves.</summary>
public sealed class LCUnitFlare : UnitMuzzleCommand
{
    private const string NoWeapon = "LCUnitFlare::The weapon was not defined";

    protected override void Apply(ClientUnit unit)
    {
        if (!unit.Weapons[WeaponIndex].IsAlive(out var weapon))
            SCDebug.ErrorContext($"{NoWeapon} (unitId={UnitId}, weaponIndex={WeaponIndex})", NoWeapon, unit);
        else if (weapon.GetNextMuzzle() is { } muzzle)
            AnimationHelper.CreateBulletFlareAnimation(unit, weapon.Prototype, muzzle, muzzle.Rotation, IsOnlyHeard(unit), FindTarget());
    }
}

public sealed class LCUnitWeaponTargeting : LCAbstractEntityWeaponTargeting, IInitiate<Unit, Weapon, Dynamic?>
{
    public void Initiate(Unit unit, Weapon weapon, Dynamic? target) => BaseInitiate(unit.Id, unit.Weapons, weapon, target);
}

/// <summary>Turns a turret the short way.</summary>
public sealed class LCUnitWeaponRotate : GradualUnitCommand, IInitiate<Unit, Weapon, short>
{
    private int m_weaponIndex;
    private float m_originalAngle, m_targetAngle;

    public void Initiate(Unit unit, Weapon weapon, short angle)
    {
        (UnitId, m_weaponIndex, m_targetAngle) = (unit.Id, unit.Weapons.IndexOf(weapon), BattleMap3DUtils.LogicAngleToWorldAngle(angle));
        if (m_weaponIndex < 0)
            SCDebug.Error("LCUnitWeaponRotate::Weapon is not found", new ClientEventPairList { { CEParamNameI.UnitId, unit.Id } });
    }

    protected override void Begin(ClientUnit unit)
    {
        if (unit.Weapons[m_weaponIndex].IsAlive(out var weapon))
            (m_originalAngle, m_targetAngle) = (weapon.Angle, BattleMap3DUtils.ShortestRotationAngle(weapon.Angle, m_targetAngle));
    }

    protected override void Step(ClientUnit unit, float deltaTime)
    {
        if (!unit.IsDead && unit.Weapons[m_weaponIndex].IsAlive(out var weapon))
            weapon.Angle = Util3d.NormalizeAngle360(MathEx.LerpUnclamped(m_originalAngle, m_targetAngle, deltaTime));
    }
}
