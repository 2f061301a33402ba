/*
 * Holds path and cell operations for moving units. The void methods return at once, so paths,
 * occupied cells and move commands stay as the caller left them, and those with a result throw
 * NotImplementedException whatever they are given. None of them calls another or keeps state
 * between calls.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class PathAct
{
    public static void calcOptimizedPath(Battle battle, Unit un)
    {
    }

    public static void cleanPath(Battle battle, Unit un, int occupyTick)
    {
    }

    public static void cutPath(Battle battle, Unit un, int tick)
    {
    }

    public static void cleanseMoveCommand(Battle battle, Unit un)
    {
    }

    public static void occupyPath(Battle battle, Unit un)
    {
    }

    /// <summary>
    /// The interval from tickFrom to tickTo is neither checked nor stored, so a reversed one passes
    /// unnoticed.
    /// </summary>
    public static void occupyCell(Battle battle, Dynamic holder, BattleCellBasic cell, int tickFrom, int tickTo)
    {
    }

    public static void cleanCell(Battle battle, Dynamic holder, BattleCellBasic cell, int tickFrom, int tickTo)
    {
    }

    public static void cleanCellTotally(Battle battle, BattleCellBasic cell)
    {
    }

    public static sbyte checkNextCellAndDummy(Battle battle, Unit un) => throw new NotImplementedException();

    public static void setNextStepParamsFastResponse(Battle battle, Unit un, bool cross)
    {
    }

    /// <summary>
    /// The result type is an sbyte code rather than a bool, as in checkObstacleDyn; both throw
    /// before giving one.
    /// </summary>
    public static sbyte checkObstacle(Battle battle, Unit un, int x, int y, bool cross, bool calcPath) => throw new NotImplementedException();

    public static sbyte checkObstacleDyn(Battle battle, Unit un, int x, int y, Dynamic dyn) => throw new NotImplementedException();

    public static sbyte getCellSwitchOrient(sbyte[][] miscData, int dx, int dy, bool crossFrom, bool crossTo) => throw new NotImplementedException();

    public static int calcStepOrient(sbyte[][] miscData, int dx, int dy, int cellDxFrom, int cellDyFrom, bool crossTo) => throw new NotImplementedException();

    /// <summary>
    /// Takes the battle and a speed where calcStepOrient takes miscData; neither calls the other.
    /// </summary>
    public static int calcStepDuration(Battle battle, int dx, int dy, int cellDxFrom, int cellDyFrom, bool crossTo, int speed) => throw new NotImplementedException();

    public static int calcRotateDuration(Battle battle, Unit un, int dOrient) => throw new NotImplementedException();

    public static int calcRotateDelay(Battle battle, Unit un, int orient) => throw new NotImplementedException();
}
