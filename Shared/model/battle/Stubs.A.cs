/*
 * Declares the geometry, damage, search and random helpers of CheckAndCalc, the fog operations of
 * FogAct and three building methods of BattleSide, with bodies that compute nothing. Those with a
 * result throw NotImplementedException on every call, while the void ones return at once and
 * change nothing. A caller is thus stopped by the first kind and gets no sign at all from the
 * second.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>
    /// The overloads are told apart by the leading Battle and the number of integers:
    /// calcDistance(battle, 3, 4) binds to this one, calcDistance(0, 0, 3, 4) to the third.
    /// </summary>
    public static int calcDistance(Battle battle, int dx, int dy) => throw new NotImplementedException();
    public static int calcDistance(Battle battle, int dx, int dy, int dh) => throw new NotImplementedException();
    public static int calcDistance(int x1, int y1, int x2, int y2) => throw new NotImplementedException();
    /// <summary>
    /// SideAct.bombRouteStart calls this before it orders the flight, so for a bomber the exception
    /// passes out through cuteUnitToCaravan and sendToBomb is not reached.
    /// </summary>
    public static short calcOrient(sbyte[][] miscData, int dx, int dy) => throw new NotImplementedException();
    /// <summary>
    /// The angle is an int, so the short from calcOrient fits without a cast, and so does a sum
    /// such as (orient + 180) % 360, which turns 270 into 90.
    /// </summary>
    public static Offset calcVector(sbyte[][] miscData, int radius, int orient) => throw new NotImplementedException();
    public static Offset calcCellVector(int orient) => throw new NotImplementedException();
    public static int calcDOrient(int orient1, int orient2) => throw new NotImplementedException();
    public static int calcDOrientAbs(int orient1, int orient2) => throw new NotImplementedException();
    public static int calcOrientInc(int orient1, int orient2) => throw new NotImplementedException();
    public static bool isOrientBetween(int center, int orient1, int orient2) => throw new NotImplementedException();
    public static bool isAngleBetween(int angle, int from, int to) => throw new NotImplementedException();
    public static int calcTangent(Battle battle, Offset center, int radius, Offset point, int orientation, int inc) => throw new NotImplementedException();
    public static int calcDTangent(Battle battle, int xFrom, int yFrom, int xc, int yc, int radius) => throw new NotImplementedException();
    public static int calcArcLength(int radius, int angle1, int angle2, int inc) => throw new NotImplementedException();
    public static int calcDistanceSight(sbyte[][] miscData, int x1, int y1, int x2, int y2) => throw new NotImplementedException();
    public static int calcObjDistanceSight(Battle battle, Unit un, int unX, int unY, int objIndex) => throw new NotImplementedException();
    /// <summary>
    /// Two overloads again: the shorter one has neither battle nor cross flag, so leaving out these
    /// arguments selects another method rather than a default.
    /// </summary>
    public static int calcObjDistance(Unit un, int unX, int unY) => throw new NotImplementedException();
    public static int calcObjDistance(Battle battle, Unit un, int unX, int unY, bool cross) => throw new NotImplementedException();
    public static int calcDistOrOrient(Battle battle, int x, int y, int xm, int ym, Dynamic obj, bool isDist) => throw new NotImplementedException();
    public static int calcFireDistance(Battle battle, Unit un, int objIndex) => throw new NotImplementedException();
    public static short calcFireOrient(Battle battle, Unit un, int objIndex) => throw new NotImplementedException();
    public static int calcFireDistanceMisc(Battle battle, Unit un, Dynamic obj) => throw new NotImplementedException();
    public static short calcFireOrientMisc(Battle battle, Unit un, Dynamic obj) => throw new NotImplementedException();
    public static int calcFireDistanceBu(Battle battle, Building bu, int objIndex) => throw new NotImplementedException();
    public static short calcFireOrientBu(Battle battle, Building bu, int objIndex) => throw new NotImplementedException();
    public static int calcPercentage(int dist, int radius, sbyte decr) => throw new NotImplementedException();
    public static int calcBasicDamage(Battle battle, Bullet b, Mine m, Unit un, Building bu, Wall w, int perc) => throw new NotImplementedException();
    public static int calcDamageThroughArmorAndPercentage(int damage, int armor, int perc) => throw new NotImplementedException();
    /// <summary>
    /// Neither a unit nor null comes back, whatever the arguments, so a null check behind the call
    /// is not reached. The same holds for findEnemyBuInHash.
    /// </summary>
    public static Unit findEnemyInHash(Battle battle, int unX, int unY, int radius, int minRadius, sbyte[] priority, sbyte alliance, int hx1, int hy1, int hx2, int hy2, Unit un, int pos, sbyte aiming, bool areaCover) => throw new NotImplementedException();
    public static Building findEnemyBuInHash(Battle battle, int unXm, int unYm, int unX, int unY, int radius, sbyte alliance, int hx1, int hy1, int hx2, int hy2, Unit un, int pos, sbyte aiming) => throw new NotImplementedException();
    public static sbyte getObjOccupation(Battle battle, Dynamic obj) => throw new NotImplementedException();
    public static bool isUnitFreeCell(Battle battle, UnitType unType, int x, int y, bool cross) => throw new NotImplementedException();
    /// <summary>
    /// Throws even if the start cell is free; no Coordinate is handed back, and snailGround behaves
    /// alike.
    /// </summary>
    public static Coordinate snailSearch(Battle battle, Unit un, int initX, int initY, bool crossOk) => throw new NotImplementedException();
    public static Coordinate snailGround(Battle battle, int initX, int initY, int freeRadius, sbyte occupation, bool occupateCell) => throw new NotImplementedException();
    public static bool isSnailFreeCell(Battle battle, BattleMap map, BattleCell[][] cells, int x, int y, sbyte occupation, bool occupateCell) => throw new NotImplementedException();
    public static bool isSnailFreeCrosscell(Battle battle, BattleMap map, BattleCell[][] cells, int x, int y, sbyte occupation, bool occupateCell) => throw new NotImplementedException();
    /// <summary>
    /// Gives neither true nor false, so a condition built on it takes neither branch; the exception
    /// leaves the calling method unless it is caught there.
    /// </summary>
    public static bool traceTarget(Battle battle, Dynamic subj, Dynamic obj) => throw new NotImplementedException();
    public static bool traceShoreCellPrecisely(Battle battle, BattleCell[][] cells, int x, int y, int dx, int dy, bool generously) => throw new NotImplementedException();
    /// <summary>
    /// Throws before a number is drawn, so the call leaves the battle as it was.
    /// </summary>
    public static int getRandomInt(Battle battle) => throw new NotImplementedException();
    /// <summary>
    /// Throws for values within the limits too, for example 5 between 0 and 10.
    /// </summary>
    public static int putInConstraints(int val, int from, int to) => throw new NotImplementedException();
    public static bool checkUnitMoving(Unit un) => throw new NotImplementedException();
}

public static partial class FogAct
{
    /// <summary>
    /// With empty bodies the order of the fog calls makes no difference, and calling one twice
    /// equals calling it once.
    /// </summary>
    public static void initFogLines(Battle battle) { }
    public static void processFogOpeners(Battle battle) { }
    public static void clearAllianceFogCompletely(Battle battle, BattleAlliance alliance) { }
    public static void clearFog(Battle battle) { }
    public static void clearFogAir(Battle battle) { }
    /// <summary>
    /// The passed array keeps its bits for both values of isClearing. A reader of such a layer, as
    /// PathAct is of BattleAlliance.Fog, finds the same cells as before the call.
    /// </summary>
    public static void clearFogArea(Battle battle, int[][] fog, sbyte height, int initX, int initY, int radius, bool subwater, bool isClearing) { }
    public static void clearFogRect(Battle battle, int[][] fog, sbyte height, int x, int y, int w, int h, bool isClearing) { }
    public static void clearFogLine(Battle battle, BattleMap map, int[][] fog, sbyte height, int initX, int initY, int length, bool subwater, bool isClearing) { }
    public static void clearFogShooting(Battle battle, BattleMap map, Unit unCurr, Dynamic obj) { }
    public static void processMineVisibility(Battle battle, BattleAlliance alliance) { }
}

public sealed partial class BattleSide
{
    /// <summary>
    /// Throws for every prototype and construction command, so no position and no null reaches the
    /// caller.
    /// </summary>
    public Coordinate GetFreeBuildingPosition(Battle battle, BuildingType prototype, GAICommandConstruction constr) => throw new NotImplementedException();
    public int GetBuildingId(int x, int y) => throw new NotImplementedException();
    /// <summary>
    /// The id is not stored: after RecordBuildingId(3, 4, 17), GetBuildingId(3, 4) throws instead
    /// of returning 17.
    /// </summary>
    public void RecordBuildingId(int x, int y, int id) { }
}
