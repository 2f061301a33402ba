namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The rules of units. Cells, buckets and reservations that one unit changes are seen by the next one in the
/// same tick, so the order of the steps within a rule counts.
/// </summary>
public static partial class UnitAct
{
    /// <summary>Fighters and bombers take no part in what happens on the cells.</summary>
    internal static bool isPlane(Unit un) => isPlane(un.UnType);

    internal static bool isPlane(UnitType type) => type.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER;

    /// <summary>Landed or not; most rules ask where the unit is instead.</summary>
    internal static bool isHelicopterType(Unit un) => un.UnType.Type == UnitType.UNIT_TYPE_HELICOPTER;

    private static bool isHelicopter(Unit un) => un.Occupation == Unit.OCCUPATION_AIR_HELICOPTER;

    private static bool isOwnAlliance(Battle battle, sbyte alliance) => battle.OwnSide.Alliance == alliance;
}
