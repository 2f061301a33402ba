namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Before a unit comes out, its exit is kept free with the placeholder of the side. A unit that rests there is sent on,
/// if need be with a chain of others that each take the cell of the one before.
/// </remarks>
public static partial class BuildingAct
{
    /// <summary>Whether the next unit can walk out. Using the exit of an air factory ends its reservation.</summary>
    public static bool verifyExit(Battle battle, Building bu)
    {
        UnitType type = produced(bu);
        if (type.Type is UnitType.UNIT_TYPE_SKIRTED or UnitType.UNIT_TYPE_TRANSPORT_WATER && bu.Exit3 == null)
        {
            return false;
        }

        if (type.Type == UnitType.UNIT_TYPE_SKIRTED)
        {
            return isWideExitFree(battle, bu, type);
        }

        BattleCell exit = exitCell(battle, bu);
        if (exit == null)
        {
            return false;
        }

        if (!isAirFactory(bu))
        {
            return exit.Dynamic == null || exit.Dynamic == bu.Side.EmptyDummy;
        }

        bool kept = exit.Air == bu.Side.EmptyDummy;
        if (kept)
        {
            exit.Air = null;
        }

        return kept;
    }

    /// <summary>Clears the exit for the unit that comes next.</summary>
    public static void startDispersal(Battle battle, Building bu)
    {
        if (!needsWideExit(bu))
        {
            checkDispersalCell(battle, bu, bu.Exit2.X, bu.Exit2.Y);
            return;
        }

        for (int x = -1; x <= 1 && bu.Exit3 != null; x++)
        {
            for (int y = -1; y <= 1; y++)
            {
                checkDispersalCell(battle, bu, bu.Exit3.X + x, bu.Exit3.Y + y);
            }
        }
    }

    /// <summary>Reserves a cell of the exit, or has the unit that rests there make way.</summary>
    public static void checkDispersalCell(Battle battle, Building bu, int xe, int ye)
    {
        if (!CheckAndCalc.isInside(battle.Map, xe, ye))
        {
            return;
        }

        BattleCell cell = battle.Map.Cells[ye][xe];
        Dynamic occupant = occupantOf(bu, cell);
        if (occupant == null)
        {
            reserveExit(battle, bu, cell);
        }
        else if (occupant is Unit { Resting: true } un)
        {
            makeWay(battle, bu, un);
        }
    }

    /// <summary>Sends the last unit of a chain to a free cell; the others will follow, and then the building has its exit.</summary>
    public static void giveDispersalTask(Battle battle, Building bu, Unit un, int x, int y)
    {
        sendTo(battle, un, x, y);
        for (Unit link = un; link != null; link = link.DispersalPrev)
        {
            link.Dispersal = (Dynamic)link.DispersalPrev ?? bu;
        }
    }

    private static UnitType produced(Building bu) => bu.CurrMoveOut ?? bu.CurrTrain;

    private static bool isAirFactory(Building bu) => bu.BuType.Type == BuildingType.BU_TYPE_AIR_FACTORY;

    private static bool needsWideExit(Building bu) => produced(bu).Type == UnitType.UNIT_TYPE_SKIRTED;

    private static Dynamic occupantOf(Building bu, BattleCell cell) => isAirFactory(bu) ? cell.Air : cell.Dynamic;

    /// <summary>The cell in front of the building; absent for a silo and at the edge of the map.</summary>
    private static BattleCell exitCell(Battle battle, Building bu) =>
        bu.Exit2 != null && CheckAndCalc.isInside(battle.Map, bu.Exit2.X, bu.Exit2.Y)
            ? battle.Map.Cells[bu.Exit2.Y][bu.Exit2.X]
            : null;

    private static bool isWideExitFree(Battle battle, Building bu, UnitType type)
    {
        BattleMap map = battle.Map;
        Coordinate exit = bu.Exit3;
        if (!CheckAndCalc.isInside(map, exit.X, exit.Y) || !canPass(type.States[0], map.Cells[exit.Y][exit.X]))
        {
            return false;
        }

        for (int x = exit.X - 1; x <= exit.X + 1; x++)
        {
            for (int y = exit.Y - 1; y <= exit.Y + 1; y++)
            {
                if (!CheckAndCalc.isInside(map, x, y)
                    || (map.Cells[y][x].Dynamic != null && map.Cells[y][x].Dynamic != bu.Side.EmptyDummy))
                {
                    return false;
                }
            }
        }

        return true;
    }

    private static bool canPass(UnitStateType state, BattleCell cell) => ((state.Pass >> cell.Pass) & 1) != 0;

    private static void reserveExit(Battle battle, Building bu, BattleCell cell)
    {
        Dummy holder = bu.Side.EmptyDummy;
        if (isAirFactory(bu))
        {
            cell.Air = holder;
        }
        else if (!needsWideExit(bu))
        {
            cell.Dynamic = holder;
            PathAct.occupyCell(battle, holder, cell, battle.GlobalTick, -1);
        }
    }

    private static void releaseExit(Battle battle, Building bu)
    {
        BattleCell exit = exitCell(battle, bu);
        if (exit == null || occupantOf(bu, exit) != bu.Side.EmptyDummy)
        {
            return;
        }

        if (isAirFactory(bu))
        {
            exit.Air = null;
            return;
        }

        exit.Dynamic = null;
        PathAct.cleanCell(battle, bu.Side.EmptyDummy, exit, -1, -1);
    }

    /// <summary>Looks from unit to unit for the nearest free cell.</summary>
    private static void makeWay(Battle battle, Building bu, Unit first)
    {
        List<Unit> reached = battle.ScratchUnits;
        reach(bu, reached, first, null);
        for (int i = 0; i < reached.Count; i++)
        {
            if (stepAside(battle, bu, reached[i], reached))
            {
                break;
            }
        }

        reached.Clear();
    }

    private static void reach(Building bu, List<Unit> reached, Unit un, Unit from)
    {
        un.DispersalPrev = from;
        un.DispersalBuId = bu.Id;
        reached.Add(un);
    }

    private static bool stepAside(Battle battle, Building bu, Unit un, List<Unit> reached)
    {
        for (int x = un.X - 1; x <= un.X + 1; x++)
        {
            for (int y = un.Y - 1; y <= un.Y + 1; y++)
            {
                if (!CheckAndCalc.isInside(battle.Map, x, y))
                {
                    continue;
                }

                BattleCell cell = battle.Map.Cells[y][x];
                Dynamic occupant = occupantOf(bu, cell);
                if (occupant == null && (isAirFactory(bu) || canPass(un.stateType(), cell)))
                {
                    giveDispersalTask(battle, bu, un, x, y);
                    return true;
                }

                if (occupant is Unit { Resting: true } next && next.DispersalBuId != bu.Id)
                {
                    reach(bu, reached, next, un);
                }
            }
        }

        return false;
    }
}
