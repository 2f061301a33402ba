/*
 * Shows what the weapons of units and buildings do: aiming, turning, shooting and the flare at the
 * muzzle. Initiate turns a logic weapon into its index in the owner's list, and the client weapon
 * is later found at the same index, so both lists must keep the same order. Targets travel as ids
 * or as a point on the ground. Most commands act once in Apply, but the rotation works in Execute
 * and remembers its angles between calls.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>A weapon of a unit or a building takes aim at an entity or at the ground, or lets go.</summary>
public abstract class LCAbstractEntityWeaponTargeting : InstantCommand
{
    /// <summary>
    /// A target id of 0 stands for no target. When m_targetPoint is set, it takes precedence over
    /// the id.
    /// </summary>
    private int m_entityId, m_weaponIndex, m_targetId;
    private Vector3? m_targetPoint;

    protected void BaseInitiate(int entityId, IList<Weapon> weapons, Weapon weapon, Dynamic? target)
    {
        (m_entityId, m_weaponIndex, m_targetId) = (entityId, weapons.IndexOf(weapon), target?.Id ?? 0);
        // Only an EmptyTarget has a point: the centre of its cell, shifted by Dx and Dy after
        // their conversion to world size. For other targets the point stays null and the id is
        // used.
        m_targetPoint = target is EmptyTarget ground
            ? BattleMap3DUtils.CellToCenterCellWorldPoint(ground.X, ground.Y) + BattleMap3DUtils.LogicSizeToWorldSize(ground.Dx, ground.Dy)
            : null;
    }

    protected override void Apply()
    {
        var owner = ClientBattleContext.Dynamics.GetValue(m_entityId);
        // A point becomes a new target placed on the surface, a nonzero id is looked up, and
        // otherwise the target is null, which means letting go.
        IClientVictimable? target = m_targetPoint is { } point ? new ClientEmptyTarget(BattleMap3DUtils.GetPointOnSurfaceFast(point))
            : m_targetId != 0 ? ClientBattleContext.Dynamics.GetValue(m_targetId) : null;
        if (owner.Weapons[m_weaponIndex].IsAlive(out var weapon))
            weapon.Targeting(target);
        // The owner is told even when the weapon at that index is missing.
        owner.HunterTargeting(target);
    }
}

public sealed class LCBuildingWeaponTargeting : LCAbstractEntityWeaponTargeting, IInitiate<Building, Weapon, Dynamic?>
{
    public void Initiate(Building building, Weapon weapon, Dynamic? target) => BaseInitiate(building.Id, building.Weapons, weapon, target);
}

/// <summary>Turns a turret the short way while the tick passes.</summary>
public sealed class LCBuildingWeaponRotate : AbstractLogicCommand, IInitiate<Building, Weapon, short>
{
    /// <summary>
    /// Null until the first Execute, and so also the sign that the starting angle has not been read
    /// yet.
    /// </summary>
    private AbstractClientWeapon? m_weapon;
    private int m_buildingId, m_weaponIndex;
    private float m_originalAngle, m_targetAngle;

    public void Initiate(Building building, Weapon weapon, short angle)
    {
        (m_buildingId, m_weaponIndex, m_targetAngle) = (building.Id, building.Weapons.IndexOf(weapon), BattleMap3DUtils.LogicAngleToWorldAngle(angle));
        if (m_weaponIndex < 0)
            SCDebug.Error("LCBuildingWeaponRotate::Weapon is not found", new ClientEventPairList { { CEParamNameI.BuildingId, building.Id } });
    }

    public override void Destroy() => m_weapon = null;

    public override bool Execute(float deltaTime)
    {
        // Done once, on the first call, so that the turn begins from the angle the weapon has then
        // and not from the one it had at Initiate. True is returned only when there is no weapon
        // to turn.
        if (ReferenceEquals(m_weapon, null))
        {
            m_weapon = ClientBattleContext.Buildings.GetValue(m_buildingId).Weapons[m_weaponIndex];
            if (m_weapon == null)
                return true;
            m_originalAngle = m_weapon.Angle;
            // The goal is restated so that interpolation goes the short way. From 350 to 10
            // degrees it has to be 370, or the turret would swing back through 340 degrees.
            m_targetAngle = BattleMap3DUtils.ShortestRotationAngle(m_originalAngle, m_targetAngle);
        }
        // Here deltaTime serves as the share of the whole turn, measured from the fixed starting
        // angle: from 350 to 370, a share of 0.5 gives 360. Normalising brings angles past the
        // full circle back into range. The share is not clamped, so a value above 1 turns past the
        // goal.
        m_weapon.Angle = Util3d.NormalizeAngle360(MathEx.LerpUnclamped(m_originalAngle, m_targetAngle, deltaTime));
        return false;
    }
}

/// <summary>An event of one weapon of a building.</summary>
public abstract class BuildingWeaponCommand : BuildingCommand, IInitiate<Building, Weapon>
{
    protected int WeaponIndex { get; private set; }

    protected int TargetId { get; private set; }

    public void Initiate(Building building, Weapon weapon)
    {
        // Stores the building first through the base class. The target's id is that of the moment
        // of the event, or 0 if the weapon has none.
        Initiate(building);
        (WeaponIndex, TargetId) = (building.Weapons.IndexOf(weapon), weapon.Obj?.Id ?? 0);
        SCDebug.Assert(WeaponIndex >= 0);
    }
}

public sealed class LCBuildingShoot : BuildingWeaponCommand
{
    protected override void Apply(ClientBuilding building) => building.WeaponShoot(WeaponIndex);
}

public sealed class LCBuildingFlare : BuildingWeaponCommand
{
    protected override void Apply(ClientBuilding building)
    {
        if (building.IsSuperWeaponReady || !BattleOptimizator.EffectOptimizator.IsBuildingFlareEnabled(building))
            return;
        // An index out of range gives null here and not an exception, so a missing weapon is
        // logged with both ids and costs only the flare.
        if (!building.Weapons.ElementAtOrDefault(WeaponIndex).IsAlive(out var weapon))
        {
            SCDebug.ErrorContext($"LCBuildingFlare::The weapon was not defined (buildingId={BuildingId}, weaponIndex={WeaponIndex})", building);
            return;
        }
        if (weapon.GetNextMuzzle() is not { } muzzle)
            return;
        var target = ClientBattleContext.Dynamics.GetValueOrNull(TargetId);
        // The flare points from the muzzle to the target only if the weapon is set up for it and
        // the target still exists. Otherwise it keeps the muzzle's own rotation.
        var rotation = weapon.IsMuzzleRotatedToTarget && !EngineObject.IsMissing(target)
            ? BattleMap3DUtils.OrientateBullet(Vector3.Normalize(target!.TargetPosition - muzzle.Position))
            : muzzle.Rotation;
        AnimationHelper.CreateBulletFlareAnimation(building, weapon.Prototype, muzzle, rotation, false, target);
    }
}
