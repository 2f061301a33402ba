/*
 * Turns a tap, a frame or a drawn polygon into a selection of own units. The rectangle and polygon
 * methods try a very small shape as a tap first, through SelectAt and GetUnitByPoint; otherwise
 * SelectUnits gathers what stands inside by way of GetSelectionUnits. A condition handed along
 * narrows this to one type or to what the player's double-click setting lets in. The result goes
 * to the shared Selection; SelectAllUnitsOnMap2 goes there directly, without looking at the
 * screen.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Selects own units by where they stand on the screen. What selects tells whether it found any.</summary>
public static partial class EntitySelectionHelper
{
    /// <summary>A frame with a shorter diagonal is meant as a tap.</summary>
    private const int TapDiagonal = 5;

    private const int UnnamedTransportType = 27;

    private static readonly Predicate<ClientUnit> AnyUnit = static _ => true;

    // The player's settings: kinds of units whose bit is clear are left out.
    [Flags]
    private enum DoubleClickKinds { Planes = 1, NotShooting = 2, Holding = 4, Patrolling = 8 }

    /// <summary>
    /// The setting is cast straight to these bits, so their values must stay as they are. They
    /// differ from those above: 8 is Ships here, but Patrolling there.
    /// </summary>
    [Flags]
    private enum SelectAllKinds { Planes = 1, NotShooting = 2, Holding = 4, Ships = 8, Patrolling = 16, Helicopters = 32 }

    /// <summary>
    /// Appends to the list without emptying it, so the caller hands in a cleared one. A unit counts
    /// as inside by the screen point of its position alone, not by its outline.
    /// </summary>
    public static void GetSelectionUnits(Predicate<ClientUnit> condition, Predicate<Vector2> isInside, List<ClientUnit> units)
    {
        var camera = FieldCamera.CachedCamera;
        foreach (var unit in OwnSide.Units)
            if (unit.IsCanSelectable && condition(unit) && isInside(EntityPositionToScreenPoint(camera, unit)))
                units.Add(unit);
    }

    public static bool SelectUnits(Predicate<ClientUnit> condition, Predicate<Vector2> isInside, bool add)
    {
        List<ClientUnit> units = [];
        GetSelectionUnits(condition, isInside, units);
        // Without add, finding nothing clears the selection. With add, an empty list has to be
        // held back, because AddToSelection takes it as an order to clear.
        if (!add)
            Selection.SetSelection(units, false);
        else if (units.Count > 0)
            Selection.AddOrSetSelection(units, false);
        return units.Count > 0;
    }

    public static bool SelectUnitsByRectangle(Recti rect) => SelectInRectangle(AnyUnit, rect, false);

    public static bool AddSelectUnitsByRectangle(Recti rect) => SelectInRectangle(AnyUnit, rect, true);

    public static bool SelectUnitsByRectangleByDoubleClick(Recti rect) => SelectInRectangle(IsForDoubleClick, rect, false);

    /// <summary>All of the type that are on the screen.</summary>
    public static bool SelectUnitsOfType(UnitType type, bool add) =>
        SelectInRectangle(unit => EntityUtils.EntityEqualsFast(unit.Prototype, type), ScreenUtils.GetScreenRect(), add);

    public static bool SelectUnitsByPolygon(IReadOnlyList<Vector2> polygon) => SelectInPolygon(polygon, false);

    public static bool AddSelectUnitsByPolygon(IReadOnlyList<Vector2> polygon) => SelectInPolygon(polygon, true);

    /// <summary>The whole army, as far as the player's setting lets it in; never transports.</summary>
    public static void SelectAllUnitsOnMap2() => Selection.SetSelection([.. OwnSide.Units.Where(IsForSelectAll)], false);

    /// <summary>
    /// A frame of 3 by 4 has a diagonal of 5 and is searched as a frame; one with a shorter
    /// diagonal is first tried as a tap at its centre. If no fitting unit is there, the frame is
    /// searched after all.
    /// </summary>
    private static bool SelectInRectangle(Predicate<ClientUnit> condition, Recti rect, bool add) =>
        rect.Diagonal < TapDiagonal && SelectAt(new Vector2(rect.Center.x, rect.Center.y), condition, add)
            || SelectUnits(condition, point => rect.Contains(point), add);

    /// <summary>
    /// One or two corners enclose nothing, so the first is tried as a tap.
    /// </summary>
    private static bool SelectInPolygon(IReadOnlyList<Vector2> polygon, bool add) =>
        polygon.Count is 1 or 2 && SelectAt(polygon[0], AnyUnit, add) || SelectUnits(AnyUnit, point => Util3d.PointInPolygon(point, polygon), add);

    private static bool SelectAt(Vector2 screenPoint, Predicate<ClientUnit> condition, bool add)
    {
        var unit = GetUnitByPoint(screenPoint);
        if (unit == null || !condition(unit))
            return false;
        if (add)
            Selection.AddOrSetSelection(unit);
        else
            Selection.SetSelection(unit);
        return true;
    }

    private static bool IsForDoubleClick(ClientUnit unit)
    {
        var kinds = unit.Prototype.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER ? DoubleClickKinds.Planes : 0;
        kinds |= unit.TaskType switch
        {
            ClientUnitTaskType.DontShoot => DoubleClickKinds.NotShooting,
            ClientUnitTaskType.HoldPosition => DoubleClickKinds.Holding,
            ClientUnitTaskType.Patrol => DoubleClickKinds.Patrolling,
            _ => 0,
        };
        // HasFlag wants all bits of kinds to be set: a patrolling fighter has 1 + 8 = 9 and is
        // left out by a setting of 1. A unit with no bits has 0 and passes under any setting.
        return ((DoubleClickKinds)ClientMainContext.DoubleClickSelectUnit).HasFlag(kinds);
    }

    private static bool IsForSelectAll(ClientUnit unit)
    {
        // This path doesn't go through GetSelectionUnits with its IsCanSelectable, so the dead are
        // sorted out here.
        if (unit.IsDead || unit.Prototype.Type is UnitType.UNIT_TYPE_TRANSPORT_LAND or UnnamedTransportType or UnitType.UNIT_TYPE_TRANSPORT_WATER)
            return false;
        SelectAllKinds kinds = unit.Prototype.Type switch
        {
            UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER => SelectAllKinds.Planes,
            UnitType.UNIT_TYPE_SHIP or UnitType.UNIT_TYPE_SKIRTED or UnitType.UNIT_TYPE_AMPHIBIAN => SelectAllKinds.Ships,
            UnitType.UNIT_TYPE_HELICOPTER => SelectAllKinds.Helicopters,
            _ => 0,
        };
        kinds |= unit.TaskType switch
        {
            ClientUnitTaskType.DontShoot => SelectAllKinds.NotShooting,
            ClientUnitTaskType.HoldPosition => SelectAllKinds.Holding,
            ClientUnitTaskType.Patrol => SelectAllKinds.Patrolling,
            _ => 0,
        };
        // All bits must be allowed here too: a ship holding its position has 8 + 4 = 12, so a
        // setting of 8 alone leaves it out.
        return ((SelectAllKinds)ClientMainContext.SelectAllUnit).HasFlag(kinds);
    }
}
