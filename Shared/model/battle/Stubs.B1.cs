/*
 * Declares the life of buildings and walls, from creation over upgrade, repair and damage to
 * removal, without any effect on the battle. The void methods return at once and leave their
 * arguments as they were; those with a result throw NotImplementedException. BuildingAct is a
 * partial class, so a second method with the same name and parameter types in another part of it
 * would not compile.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>
    /// Throws before an id is given out, so preId is not used up and no building is entered in the
    /// battle.
    /// </summary>
    public static int createBuilding(Battle battle, BattleSide side, BuildingType buType, int x, int y, sbyte level, short angle, sbyte state, sbyte baseNo, bool deploy, int preId, int constrAcc) => throw new NotImplementedException();

    public static sbyte[] transformExit(sbyte[] exit, int w, int angle) => throw new NotImplementedException();

    /// <summary>
    /// Adds nothing, and eraseFromHash removes nothing, so the pair can be called unbalanced or
    /// repeatedly without a trace.
    /// </summary>
    public static void addToHash(Battle battle, Building bu)
    {
    }

    public static void eraseFromHash(Battle battle, Building bu)
    {
    }

    /// <summary>
    /// Throws before either list is touched; units and jumps keep the entries they came with.
    /// </summary>
    public static bool checkCellForUnit(Battle battle, BattleCell cell, List<Unit> units, List<Unit> jumps, bool isCell) => throw new NotImplementedException();

    /// <summary>
    /// Both lists come back unchanged, so empty ones are still empty when they are passed on to
    /// clearUnitsAfterBuSet.
    /// </summary>
    public static void checkCrosscellsForUnits(Battle battle, int x, int y, BuildingType buType, List<Unit> units, List<Unit> jumps)
    {
    }

    public static void clearUnitsAfterBuSet(Battle battle, int x, int y, BuildingType buType, List<Unit> units, List<Unit> jumps)
    {
    }

    public static bool unitUnderBuilding(Unit un, int x, int y, BuildingType buType, bool next) => throw new NotImplementedException();

    public static void processConstruction(Battle battle, Building bu)
    {
    }

    public static void processUpgrade(Battle battle, Building bu)
    {
    }

    /// <summary>
    /// Neither this method, calcAfterConstrParams2 nor calcAfterConstrParams calls another, so
    /// using one does not imply the rest.
    /// </summary>
    public static void calcAfterConstrParams1(Battle battle, Building bu, sbyte upgOld, sbyte upgNew, bool isUpg)
    {
    }

    public static void calcAfterConstrParams2(Battle battle, Building bu)
    {
    }

    public static void calcAfterConstrParams(Battle battle, Building bu, sbyte upgOld, sbyte upgNew, bool isUpg)
    {
    }

    public static void offerAirportSlots(Battle battle, Building airport)
    {
    }

    /// <summary>
    /// No command is created or queued, whatever the ticks and flags say.
    /// </summary>
    public static void addCommandBuildingCreate(Battle battle, IBuilding bu, int requestId, sbyte instantly, bool isEnergyOff, bool isDisconnected, int startTick, int duration, sbyte visible, int level)
    {
    }

    /// <summary>
    /// Does not lead to processDying or eraseBuilding; a building passed in keeps its state and its
    /// place on the map.
    /// </summary>
    public static void destroyBuilding(Battle battle, Building bu, bool manualRemove, IShooter shooter)
    {
    }

    public static void processDying(Battle battle, Building bu)
    {
    }

    public static void eraseBuilding(Battle battle, Building bu)
    {
    }

    public static void clearBuildingFromMap(Battle battle, Building bu)
    {
    }

    public static void tryCleanCrossOnBuWallErase(Battle battle, int x, int y)
    {
    }

    public static void checkBuDestroyedAndErase(Battle battle, IBuilding bu)
    {
    }

    public static void addCommandBuildingErase(Battle battle, IBuilding bu)
    {
    }

    public static void addCommandBuildingVisible(Battle battle, IBuilding bu, sbyte visible)
    {
    }

    public static void regenerate(Battle battle, Building bu)
    {
    }

    public static void processRepair(Battle battle, IBuilding bu)
    {
    }

    public static void stunBuilding(Battle battle, Building bu, int tick)
    {
    }

    public static void clearFoggedBuIntersections(Battle battle, BattleAlliance alliance, Dynamic obj)
    {
    }
}

public static partial class WallAct
{
    /// <summary>
    /// Returns a Wall by its signature, where createBuilding returns an int, so the results cannot
    /// be swapped. Both throw on every call.
    /// </summary>
    public static Wall createWall(Battle battle, BattleSide side, BuildingType buType, int x, int y, sbyte state, sbyte baseNo, bool deploy, int preId) => throw new NotImplementedException();

    public static void processConstruction(Battle battle, Wall wall)
    {
    }

    public static void regenerate(Battle battle, Wall wall)
    {
    }

    /// <summary>
    /// The wall loses no strength for any perc, 0 and 100 alike.
    /// </summary>
    public static void generateShotDamage(Battle battle, Wall wall, Bullet b, int perc, bool preciseHit)
    {
    }

    public static void generateMineDamage(Battle battle, Wall wall, Mine m, int perc)
    {
    }

    /// <summary>
    /// Takes the causing Dynamic and its side, while the method of this name in BuildingAct takes a
    /// bullet and a mine; the argument lists are not interchangeable.
    /// </summary>
    public static void generateBasicDamage(Battle battle, Wall wall, int damage, short shellType, Dynamic subj, BattleSide side)
    {
    }

    public static void destroyWall(Battle battle, Wall wall, bool manualRemove)
    {
    }

    public static void processDying(Battle battle, Wall wall)
    {
    }

    public static void explodeMines(Battle battle, Wall wall)
    {
    }

    /// <summary>
    /// Neighbours are neither read nor written, so it makes no difference whether it runs before or
    /// after a wall changes.
    /// </summary>
    public static void setWallNeighbor(Battle battle, Wall wall)
    {
    }
}
