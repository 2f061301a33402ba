/*
 * Holds operations for shots, for flights and for bomber routes, in three types that don't call
 * one another. The void methods return without changing the battle, a bullet or a unit, and those
 * with a result throw NotImplementedException. No type here keeps state, so the order of calls
 * makes no difference.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

public static partial class ShotAct
{
    /// <summary>
    /// Returns without creating a Bullet or calling addCommandBulletCreate.
    /// </summary>
    public static void generateShot(Battle battle, Unit un, Building bu, Weapon weapon, Dynamic obj, int shootIndex)
    {
    }

    public static sbyte act(Battle battle, Bullet b) => throw new NotImplementedException();

    public static void fly(Battle battle, Bullet b)
    {
    }

    public static void guide(Battle battle, Bullet b)
    {
    }

    public static void guideSecond(Battle battle, Bullet b)
    {
    }

    public static bool isTorpedoInWater(Battle battle, Bullet b) => throw new NotImplementedException();

    public static void addCommandBulletCreate(Battle battle, Bullet bullet, Weapon weapon)
    {
    }

    public static void addCommandBulletTargeting(Battle battle, Bullet bullet)
    {
    }

    public static sbyte generateShotImpact(Battle battle, Bullet b) => throw new NotImplementedException();

    public static void generateMineImpact(Battle battle, Unit detonator, Mine m)
    {
    }
}

public static partial class FlightAct
{
    public static void clearFlightMap(Battle battle, Unit un)
    {
    }

    /// <summary>
    /// Throws before writing to the unit, and clearFlightMap leaves the unit as it is too.
    /// </summary>
    public static short buildFlightMap(Battle battle, Unit un) => throw new NotImplementedException();

    public static int getPlaneVelocity(Battle battle, Unit un) => throw new NotImplementedException();

    public static short buildExplosionWay(Battle battle, Unit un, int vel) => throw new NotImplementedException();

    public static short buildWayHomeFromFactory(Battle battle, Unit un) => throw new NotImplementedException();

    public static short buildFighterNextSegments(Battle battle, Unit un) => throw new NotImplementedException();

    public static short buildFighterPatrolSegments(Battle battle, Unit un) => throw new NotImplementedException();

    public static short buildBomberMainSegments(Battle battle, Unit un, int x1, int y1, int x2, int y2, bool fromAirport) => throw new NotImplementedException();
}

public sealed partial class BomberRouteCalculator
{
    /// <summary>
    /// Keeps none of its arguments, so getRoute behaves the same whether or not this ran before it.
    /// </summary>
    public void precalculate(UnitStateType unitState, int bomberCount, int x0, int y0, int x1, int y1)
    {
    }

    /// <summary>
    /// Doesn't write to route or bombPositions, so the caller reads back whatever the arrays held
    /// before.
    /// </summary>
    public void getRoute(int bomberIndex, Coordinate[] route, Coordinate[] bombPositions)
    {
    }
}
