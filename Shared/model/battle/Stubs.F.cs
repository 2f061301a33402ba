/*
 * Contributes the movement calls of UnitAct: walking, flying, rotating, speed and slipping past
 * other units. The void methods return with position and orientation unchanged, and those with a
 * return type throw NotImplementedException. No method uses the result of another, so rotate does
 * not depend on calcDOrient.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Throws on the first call, so a loop conditioned on it does not run its body, whereas jump
    /// and fly return normally.
    /// </summary>
    public static bool walk(Battle battle, Unit un) => throw new NotImplementedException();
    public static void jump(Battle battle, Unit un) { }
    public static void fly(Battle battle, Unit un) { }
    public static void rotate(Battle battle, Unit un, int objIndex) { }
    public static int calcDOrient(Unit un, Weapon weapon, int objIndex, int sp) => throw new NotImplementedException();
    public static void rotateImmediately(Battle battle, Unit un) { }
    public static void setUnMovingGround(Battle battle, Unit un) { }
    public static Offset calcMove(Battle battle, Unit un, int len) => throw new NotImplementedException();
    public static sbyte calcUnitSpeed(Battle battle, Unit un, bool inForest) => throw new NotImplementedException();
    public static short calcUnitAltitude(Battle battle, Unit un) => throw new NotImplementedException();
    public static Unit checkSlip(Battle battle, Unit un) => throw new NotImplementedException();
    public static void initSlipCoordinate(Battle battle, Unit un) { }
    public static bool isUnClosestToSlip(Battle battle, Unit un, Unit unClosest) => throw new NotImplementedException();
    public static void checkSlipStrafe(Battle battle, Unit un, Unit unClosest) { }
    public static void slipStrafeOrt(Battle battle, Unit un, Unit unClosest, int radius, int ort1, int ort2) { }
}
