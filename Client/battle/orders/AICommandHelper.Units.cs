/*
 * Turns a list of units and a target into an order that carries unit ids, and hands it to Give,
 * which stamps it with tick and side and passes it on. The Selected variants fill in the player's
 * current selection and otherwise go the same way. Moves and attacks share CreateMove, but an
 * attack on a building may first split off the bombers and send them on a run of their own.
 * Coordinates that go through Guard throw if they do not fit a short, and that order is then not
 * sent.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ai;

// Orders to units. Cells are cells; points are the logic's, 100 to a cell.
public static partial class AICommandHelper
{
    private static IReadOnlyList<ClientUnit> Selected => ClientBattleContext.Selection.SelectedUnits;

    /// <summary>
    /// Read for each order, so a change of the setting counts from the next order on.
    /// </summary>
    private static sbyte AutoSiege => (sbyte)(ClientMainContext.CannonAutoErect ? 1 : 0);

    public static void SendUnitsMove(IReadOnlyList<ClientUnit> units, Point2i cell,
        UnitMoveStyle moveStyle, UnitSpeedMoveStyle speedStyle, UnitReachStyle reachStyle)
    {
        var order = CreateMove(units, cell, moveStyle, speedStyle);
        // Set on top of what CreateMove fills in, because attacks use CreateMove too and leave
        // this at its default.
        order.TakePosition = reachStyle == UnitReachStyle.ToSiegeMode;
        Give(order);
    }

    public static void SendSelectedUnitsMove(Point2i cell, UnitMoveStyle moveStyle, UnitSpeedMoveStyle speedStyle, UnitReachStyle reachStyle) =>
        SendUnitsMove(Selected, cell, moveStyle, speedStyle, reachStyle);

    public static void SendUnitsAttack(IReadOnlyList<ClientUnit> units, IEntity target,
        int prototypeId, sbyte category, Point2i cell, UnitSpeedMoveStyle speedStyle)
    {
        // Bombers are split off just for buildings and with the setting on; against a unit they
        // stay in the common attack. The check for at least one bomber also keeps SendBombingRun
        // from getting an empty list, whose first entry it reads.
        if (ClientMainContext.BomberAutoBomb && target is ClientBuilding building && units.Any(IsBomber))
        {
            SendBombingRun([.. units.Where(IsBomber)], building);
            // Three bombers and two tanks thus become two orders: a bombing run for three and an
            // attack for two. The caller's list is left as it was, since a new one takes its
            // place.
            units = [.. units.Where(unit => !IsBomber(unit))];
        }
        // Reached with nobody left when the group was all bombers, or was empty from the start; an
        // attack without units is not sent.
        if (units.Count == 0)
            return;
        // An attack is a forced move to the cell with the target's id, prototype and category
        // added to it.
        var order = CreateMove(units, cell, UnitMoveStyle.Forced, speedStyle);
        (order.ObjId, order.ObjTypeId, order.ObjCategory) = (target.Id, prototypeId, category);
        Give(order);
    }

    public static void SendSelectedUnitsAttack(ClientUnit target, Point2i cell, UnitSpeedMoveStyle speedStyle) =>
        SendUnitsAttack(Selected, target, target.Prototype.Id, target.Prototype.Category, cell, speedStyle);

    public static void SendSelectedUnitsAttack(ClientBuilding target, Point2i cell, UnitSpeedMoveStyle speedStyle) =>
        SendUnitsAttack(Selected, target, target.Prototype.Id, target.Prototype.Category, cell, speedStyle);

    public static void SendUnitsBomberTargeting(IReadOnlyList<ClientUnit> units, Point2i startPoint, Point2i endPoint) =>
        Give(new AICommUnitBombersTargeting { X1 = startPoint.x, Y1 = startPoint.y, X2 = endPoint.x, Y2 = endPoint.y, Units = Ids(units) });

    public static void SendUnitsPatrolTargeting(IReadOnlyList<ClientUnit> units, Point2i startCell, Point2i endCell)
    {
        // The order wants logic points, so both cells are turned into the points at their centres.
        var (start, end) = (BattleMap3DUtils.CellToCenterCellLogicPoint(startCell), BattleMap3DUtils.CellToCenterCellLogicPoint(endCell));
        Give(new AICommUnitsPatrolTargeting { X1 = start.x, Y1 = start.y, X2 = end.x, Y2 = end.y, Units = Ids(units) });
    }

    public static void SendSelectedUnitsPatrolTargeting(Point2i startCell, Point2i endCell) => SendUnitsPatrolTargeting(Selected, startCell, endCell);

    /// <summary>
    /// Defending has no order type of its own: it is a patrol order whose X1 holds DEFEND_FEATURE
    /// instead of a coordinate. The other coordinates keep their defaults.
    /// </summary>
    public static void SendUnitsDefend(IReadOnlyList<ClientUnit> units) =>
        Give(new AICommUnitsPatrolTargeting { X1 = AICommUnitsPatrolTargeting.DEFEND_FEATURE, Units = Ids(units) });

    public static void SendSelectedUnitsDefend() => SendUnitsDefend(Selected);

    /// <summary>
    /// Takes a logic point, not a cell. At 100 points to a cell, Guard lets coordinates through up
    /// to 32767, which is within cell 327.
    /// </summary>
    public static void SendUnitsBombard(IReadOnlyList<ClientUnit> units, Point2i point) =>
        Give(new AICommUnitsBombard { X = Guard(point.x), Y = Guard(point.y), Units = Ids(units) });

    public static void SendUnitsPsiAttack(IReadOnlyList<ClientUnit> units, Point2i cell) =>
        Give(new AICommUnitsPsionic { X = Guard(cell.x), Y = Guard(cell.y), Units = Ids(units) });

    public static void SendSelectedUnitsPsiAttack(Point2i cell) => SendUnitsPsiAttack(Selected, cell);

    public static void SendSelectedUnitsSpec(ClientUnitStateSpecType specType) => Give(new AICommUnitsSpec { State = (int)specType, Units = Ids(Selected) });

    /// <param name="action">1 loads, 0 unloads.</param>
    public static void SendTransportAction(sbyte action) => Give(new AICommTransportLoad { Act = action, Units = Ids(Selected) });

    public static void SendUnitsLoading(IReadOnlyList<ClientUnit> units, Point2i cell, ClientUnit target) =>
        Give(new AICommUnitLoading { X = Guard(cell.x), Y = Guard(cell.y), Units = Ids(units), ObjId = target.Id });

    public static void SendSelectedUnitsStop() => Give(new AICommUnitsStop { Units = Ids(Selected) });

    public static void SendSelectedUnitsHoldPosition() => Give(new AICommUnitsHoldPosition { Units = Ids(Selected) });

    /// <summary>
    /// A single mine goes as a list of one, by the same order as a whole minefield.
    /// </summary>
    public static void SendSelectedUnitsMineGround(Point2i cell) => SendUnitsMining(Selected, [new() { CellX = (short)cell.x, CellY = (short)cell.y }]);

    public static void SendSelectedUnitsMineBuilding(ClientBuilding building) => Give(new AICommImplosion { BuId = building.Id, Units = Ids(Selected) });

    public static void SendSelectedUnitFightersGuard() => Give(new AICommFightersGuard { Units = Ids(Selected) });

    public static void SendSelectedUnitAircraftsRebase(ClientBuilding building) => Give(new AICommAircraftRebase { Units = Ids(Selected), BuId = building.Id });

    public static void SendUnitsMining(IReadOnlyList<ClientUnit> units, MineSetItem[] mines) => Give(new AICommMineLay { Mines = mines, Units = Ids(units) });

    public static void SendUnitsDemining(IReadOnlyList<ClientUnit> units, Point2i cell) =>
        Give(new AICommMineSweep { X = (short)cell.x, Y = (short)cell.y, Units = Ids(units) });

    private static bool IsBomber(ClientUnit unit) => unit.Prototype.Type == UnitType.UNIT_TYPE_BOMBER;

    /// <summary>Over the building's middle, a cell to either side, in the direction from which the bombers come.</summary>
    private static void SendBombingRun(List<ClientUnit> bombers, ClientBuilding building)
    {
        const int cell = 100;
        // A building's Cell is its corner with the lowest coordinates, so half the size is added
        // to reach the middle. A building of size 1 by 1 at cell (10, 10) has its middle at (1050,
        // 1050).
        var middle = building.Cell * cell + building.Size * (cell / 2);
        // The first bomber stands for the whole group: the run is laid along the line from the
        // centre of its cell to the middle of the building.
        var way = middle - (bombers[0].Cell * cell + Point2i.One * (cell / 2));
        // A bomber right over the middle gives no direction, and normalizing a zero vector would
        // yield NaN. The run then shrinks to a single point. Otherwise the step is one cell long.
        var step = way == Point2i.Zero ? Vector2.Zero : Vector2.Normalize(new(way.x, way.y)) * cell;
        var half = new Point2i((int)step.X, (int)step.Y);
        // With the middle at (1050, 1050) and the first bomber in cell (4, 10), the way is (600,
        // 0) and half is (100, 0), so the run goes from (950, 1050) to (1150, 1050).
        SendUnitsBomberTargeting(bombers, middle - half, middle + half);
    }

    /// <summary>
    /// Common base of move and attack orders. The cell is guarded here, so callers pass it on as it
    /// is.
    /// </summary>
    private static AICommUnitsMove CreateMove(IReadOnlyList<ClientUnit> units, Point2i cell, UnitMoveStyle moveStyle, UnitSpeedMoveStyle speedStyle) => new()
    {
        X = Guard(cell.x), Y = Guard(cell.y), Units = Ids(units), Forced = (sbyte)moveStyle,
        SameSpeed = speedStyle == UnitSpeedMoveStyle.SameSpeed, AutoSiege = AutoSiege,
    };

    private static int[] Ids(IReadOnlyList<ClientUnit> units) => CollectionUtils.GetEntityIdsByEntityList(units);
}
