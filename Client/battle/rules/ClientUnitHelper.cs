/*
 * Answers rule questions about units from their type, their current state and the running battle,
 * mostly by comparing categories, types and flags. The methods keep no state of their own.
 * CalculatePosition does the most: it asks IsTerrainFollowing whether the ground counts at all,
 * and only then casts a ray down to find it. The selection check and the side's energy costs read
 * the live battle, so their answers can change between calls.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Questions about units and their types.</summary>
public static class ClientUnitHelper
{
    public static bool IsWater(UnitType type) => type.Category == UnitType.UNIT_CATEGORY_SHIP;

    /// <summary>
    /// The id is normalised before it is compared, so variants that normalise to the submarine's id
    /// count as well.
    /// </summary>
    public static bool IsSubmarine(UnitType type) => EntityUtils.NormalizePrototypeId(type.Id) == UnitType.UNIT_ID_SUBMARINE;

    public static bool IsAircraft(ClientUnit unit) => unit.Prototype.Category == UnitType.UNIT_CATEGORY_AIRCRAFT;

    public static bool IsHelicopter(ClientUnit unit) => unit.Prototype.Type == UnitType.UNIT_TYPE_HELICOPTER;

    public static bool IsTransporter(ClientUnit unit) => unit.Prototype.Capacity > 0;

    /// <summary>
    /// Altitude 0 means on the surface; a helicopter has altitude yet still follows the ground,
    /// while another flying type keeps a fixed height.
    /// </summary>
    public static bool IsTerrainFollowing(UnitType type, UnitStateType state) => state.Altitude == 0 || type.Type == UnitType.UNIT_TYPE_HELICOPTER;

    public static bool IsTerrainFollowing(ClientUnit unit) => IsTerrainFollowing(unit.Prototype, unit.PrototypeState);

    /// <summary>Gives the place its height, and a unit that leans with the ground its tilt.</summary>
    public static void CalculatePosition(
        UnitType type, UnitStateType state, ref Vector3 position, ref Vector3 orientation, out bool orientationChanged, out int surfaceLayer)
    {
        (orientationChanged, surfaceLayer) = (false, 0);
        var altitude = BattleMap3DUtils.LogicSizeToWorldSize(state.Altitude);
        // A fixed height is measured from world zero, not from the ground, so no ray is cast and
        // both out values keep their defaults. If the ray misses, the position also stays as it
        // came.
        if (!IsTerrainFollowing(type, state))
            position.Y = altitude;
        else if (!BattleMap3DUtils.RaycastDownOnSurfaceFast(position.X, position.Z, out var hit))
            SCDebug.Error("Unit was moved outside terrain");
        else
        {
            (position, surfaceLayer, orientationChanged) = (hit.Point + Vector3.UnitY * altitude, hit.Collider!.SceneObject.Layer, state.Vertical != 1);
            // With Vertical at 1 the unit stays upright: the caller's orientation is left alone
            // and the flag tells it so.
            if (orientationChanged)
                orientation = hit.Orientation;
        }
    }

    public static bool IsEnergyBarIndicatorRequired(ClientUnit unit) => unit.Energy != ClientUnit.NoEnergy && unit.Energy < unit.PrototypeState.EnMax;

    /// <summary>
    /// Types with an energy-driven action need only that action's cost, for example 20 for a
    /// firebat whose EnWaste is 10; the others must be full.
    /// </summary>
    public static int GetMinimumRequiredEnergy(ClientUnit unit) => unit.Prototype.Type switch
    {
        UnitType.UNIT_TYPE_FIREBAT => 2 * unit.PrototypeState.EnWaste,
        UnitType.UNIT_TYPE_PSIONIC => unit.Side.BattleSide.PsionicAttackEnergy,
        UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_FOG => unit.Side.BattleSide.ShieldFogActEnergy,
        UnitType.UNIT_TYPE_FIGHTER => unit.Side.BattleSide.FighterEnergy,
        _ => unit.PrototypeState.EnMax,
    };

    public static bool IsHideIndicatorRequired(ClientUnit unit) => (!IsSubmarine(unit.Prototype) || unit.IsInSpecialMode) && !unit.IsInForest;

    public static WeaponType? GetBombardWeaponType(ClientUnit unit)
    {
        if ((unit.PrototypeState.Flags & UnitStateType.FLAG_GROUND_RADIUS) == 0)
            return null;
        // A ship's bombard weapon may belong to a state it isn't in, so its states are searched by
        // shell type. Other units give the first weapon of the current state, or else of the
        // second.
        var weapon = IsWater(unit.Prototype)
            ? unit.Prototype.States.SelectMany(state => state.Weapons ?? [])
                .FirstOrDefault(known => known.Type is WeaponType.SHELL_TYPE_BALL_BOMBARD or WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC)
            : unit.PrototypeState.Weapons?.FirstOrDefault() ?? unit.PrototypeSecondState?.Weapons?.FirstOrDefault();
        if (weapon == null)
            SCDebug.Warning($"GetBombardWeaponType::Unit does not have bombard weapon (unitId={unit.Id}, unitTypeId={unit.Prototype.Id})");
        return weapon;
    }

    public static bool IsUnitBomberCanTargeting(ClientUnit unit) => unit.IsEnoughEnergy;

    /// <summary>
    /// Units of one type count once: five alike give 1 and false, two flagged types give 2 and
    /// true.
    /// </summary>
    public static bool IsSelectedGroopCanMoveWithSameSpeed() => ClientBattleContext.Selection.SelectedUnits
        .DistinctBy(unit => unit.Prototype).Count(unit => (unit.PrototypeState.Spec & UnitStateSpecType.SPEC_SAME_SPEED) != 0) > 1;
}
