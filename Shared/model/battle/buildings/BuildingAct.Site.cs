using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A building stands on the cells of its footprint and, where units may stand on corners, on all corners of these cells.
/// </remarks>
public static partial class BuildingAct
{
    /// <summary>Whether a cell may be built on. Collects the units in the way, which don't hinder it.</summary>
    /// <param name="units">Those to be moved off.</param>
    /// <param name="jumps">Those whose step or jump to the place has to be stopped.</param>
    /// <param name="isCell">False only collects, from the corner of the cell.</param>
    public static bool checkCellForUnit(Battle battle, BattleCell cell, List<Unit> units, List<Unit> jumps, bool isCell)
    {
        Dynamic occupant = (isCell ? cell : cell.Crosscell).Dynamic;
        switch (occupant?.DynCategory)
        {
            case null:
                break;
            case DYNAMIC_CATEGORY_UNIT:
                addOnce(units, (Unit)occupant);
                break;
            case DYNAMIC_CATEGORY_DUMMY:
                collectComing(((Dummy)occupant).Unit, units, jumps);
                break;
            case DYNAMIC_CATEGORY_SKIRT or DYNAMIC_CATEGORY_BONUS_CHEST:
                break;
            default:
                if (isCell)
                {
                    return false;
                }

                break;
        }

        if (isCell)
        {
            foreach (Dynamic skirt in cell.Skirts)
            {
                addOnce(units, ((Dummy)skirt).Unit);
            }
        }

        return true;
    }

    /// <summary>Collects all units in the way of a building that a script puts up, whatever else is there.</summary>
    internal static void collectUnits(
        Battle battle, int x, int y, BuildingType buType, List<Unit> units, List<Unit> jumps)
    {
        for (int i = x; i < x + buType.W; i++)
        {
            for (int j = y; j < y + buType.H; j++)
            {
                checkCellForUnit(battle, battle.Map.Cells[j][i], units, jumps, true);
            }
        }

        checkCrosscellsForUnits(battle, x, y, buType, units, jumps);
    }

    /// <summary>Collects the units on the corners of a footprint.</summary>
    public static void checkCrosscellsForUnits(
        Battle battle, int x, int y, BuildingType buType, List<Unit> units, List<Unit> jumps)
    {
        if (!battle.FeaturesForPathfinding)
        {
            return;
        }

        for (int i = x - 1; i < x + buType.W; i++)
        {
            for (int j = y - 1; j < y + buType.H; j++)
            {
                if (CheckAndCalc.isInside(battle.Map, i, j))
                {
                    checkCellForUnit(battle, battle.Map.Cells[j][i], units, jumps, false);
                }
            }
        }
    }

    /// <summary>Moves the units that were collected before a building was set off its footprint.</summary>
    public static void clearUnitsAfterBuSet(
        Battle battle, int x, int y, BuildingType buType, List<Unit> units, List<Unit> jumps)
    {
        foreach (Unit un in jumps)
        {
            stopWhereItStands(battle, un);
        }

        foreach (Unit un in units)
        {
            moveOff(battle, un, x, y, buType);
        }
    }

    /// <summary>Whether the place of a unit, or with next the one it steps into, touches a footprint.</summary>
    public static bool unitUnderBuilding(Unit un, int x, int y, BuildingType buType, bool next)
    {
        int unX = next ? un.NextX : un.X;
        int unY = next ? un.NextY : un.Y;
        int around = PathAct.isSkirted(un) ? 1 : 0;
        bool onCorner = (un.WalkCrossFlag & (next ? Unit.WALK_CROSS_TO : Unit.WALK_CROSS_FROM)) != 0;
        int beyond = around + (onCorner ? 1 : 0);
        return unX - around < x + buType.W && unY - around < y + buType.H && unX + beyond >= x && unY + beyond >= y;
    }

    /// <summary>Puts a building or wall on its cells and corners. Paths across them end before them.</summary>
    internal static void takeFootprint(Battle battle, Dynamic obj, int x, int y, int w, int h)
    {
        BonusChestAct.clearChestsArea(battle, x, y, w, h);
        for (int j = y; j < y + h; j++)
        {
            for (int i = x; i < x + w; i++)
            {
                take(battle, battle.Map.Cells[j][i], obj);
            }
        }

        if (!battle.FeaturesForPathfinding)
        {
            return;
        }

        for (int j = Math.Max(y - 1, 0); j < y + h; j++)
        {
            for (int i = Math.Max(x - 1, 0); i < x + w; i++)
            {
                take(battle, battle.Map.Cells[j][i].Crosscell, obj);
            }
        }
    }

    /// <summary>Frees the cells of a footprint, and its corners unless they touch something that stands.</summary>
    internal static void freeFootprint(Battle battle, int x, int y, int w, int h)
    {
        for (int j = y; j < y + h; j++)
        {
            for (int i = x; i < x + w; i++)
            {
                battle.Map.Cells[j][i].Dynamic = null;
            }
        }

        if (!battle.FeaturesForPathfinding)
        {
            return;
        }

        for (int i = Math.Max(x - 1, 0); i < x + w; i++)
        {
            for (int j = Math.Max(y - 1, 0); j < y + h; j++)
            {
                tryCleanCrossOnBuWallErase(battle, i, j);
            }
        }
    }

    private static void take(Battle battle, BattleCellBasic cell, Dynamic obj)
    {
        cell.Dynamic = obj;
        PathAct.cleanCellTotally(battle, cell);
    }

    private static void addOnce(List<Unit> units, Unit un)
    {
        if (!units.Contains(un))
        {
            units.Add(un);
        }
    }

    /// <summary>The placeholder of a side that keeps an exit free has no unit.</summary>
    private static void collectComing(Unit un, List<Unit> units, List<Unit> jumps)
    {
        if (un == null)
        {
            return;
        }

        bool underWay = (un.Flag & (Unit.FLAG_NEXT_CELL | Unit.FLAG_JUMP)) != 0;
        addOnce(underWay && !jumps.Contains(un) ? jumps : units, un);
    }

    private static void stopWhereItStands(Battle battle, Unit un)
    {
        BattleCellBasic next = UnitAct.getUnitCellNext(battle, un);
        if (next.Dynamic == un.Dummy)
        {
            next.Dynamic = null;
        }

        PathAct.cleanCell(battle, un, next, -1, -1);
        un.NextX = un.X;
        un.NextY = un.Y;
        bool onCorner = battle.FeaturesForPathfinding && (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0;
        un.WalkCrossFlag = (sbyte)(onCorner
            ? un.WalkCrossFlag | Unit.WALK_CROSS_TO
            : un.WalkCrossFlag & ~Unit.WALK_CROSS_TO);
        un.Flag &= ~(Unit.FLAG_NEXT_CELL | Unit.FLAG_JUMP);
        un.StepCur = 0;
        un.Dx = 0;
        un.Dy = 0;
    }

    /// <summary>A step out of the footprint is completed at once; any other unit goes to the nearest free place.</summary>
    private static void moveOff(Battle battle, Unit un, int x, int y, BuildingType buType)
    {
        bool leaves = UnitAct.getUnitCellNext(battle, un).Dynamic == un.Dummy && !unitUnderBuilding(un, x, y, buType, true);
        UnitAct.cleanUnitFromMap(battle, un);
        Coordinate place = leaves
            ? new Coordinate(un.NextX, un.NextY, (un.WalkCrossFlag & Unit.WALK_CROSS_TO) != 0)
            : CheckAndCalc.snailSearch(battle, un, un.X, un.Y, true);
        if (place != null)
        {
            UnitAct.teleportUnit(battle, un, place.X, place.Y, place.Crosscell);
            return;
        }

        // There is no place left for it on the whole map.
        UnitAct.startUnitDying(battle, un, 0, null, null);
    }
}
