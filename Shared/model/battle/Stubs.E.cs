/*
 * Holds the part of the static class UnitAct for creating and erasing units, their place in the
 * hash and cells, skirts, damage, regeneration and teleporting. Control ends in the method that is
 * called: the void ones return with the unit and battle unchanged, and those with a return type
 * throw NotImplementedException. No method passes work to another, so add and remove calls need
 * not be balanced. The partial declaration merges with the other UnitAct parts under the same
 * namespace.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Throws rather than returning null, so a null check after the call is not reached. The unit
    /// is not placed, hashed or announced through addToHash or addCommandUnitCreate either.
    /// </summary>
    public static Unit createUnit(Battle battle, Building bu, BattleSide side, UnitType unType, int x, int y, bool init, sbyte baseNo, bool exactPosition, short orient, GAICoordinate routeStart) => throw new NotImplementedException();
    public static void eraseUnit(Battle battle, Unit un) { }
    public static void cleanUnitFromMap(Battle battle, Unit un) { }
    public static void setUnObjXY(Battle battle, Unit un, int x, int y) { }
    public static void setDefend(Battle battle, Unit un, int x, int y) { }
    public static void setUnTaskVisual(Battle battle, Unit un, sbyte task) { }
    public static void adjustUnSpeed(Battle battle, Unit un, bool cutPath) { }
    public static void addCommandUnitCreate(Battle battle, Unit un, Building bu) { }
    public static void addCommandUnitErase(Battle battle, Unit un) { }
    public static bool objCreatedOnClient(Dynamic obj) => throw new NotImplementedException();
    public static void addToHash(Battle battle, Unit un) { }
    public static void eraseFromHash(Battle battle, Unit un) { }
    public static BattleCellBasic getUnitCell(Battle battle, Unit un) => throw new NotImplementedException();
    public static BattleCellBasic getUnitCellNext(Battle battle, Unit un) => throw new NotImplementedException();
    /// <summary>
    /// The jagged cells array is not indexed, so a null array or a null row passes through without
    /// an exception.
    /// </summary>
    public static void cancelDummy(Battle battle, Unit un, BattleCell[][] cells) { }
    public static void addSkirt(Battle battle, Unit un) { }
    public static void putSkirt(Battle battle, Unit un) { }
    public static void removeSkirt(Battle battle, Unit un, bool totally) { }
    public static void cancelSkirt(Battle battle, Unit un) { }
    public static void addSkirtToCell(Battle battle, BattleCellBasic cell, Dummy skirt) { }
    public static void removeSkirtFromCell(Battle battle, BattleCellBasic cell, Dummy skirt) { }
    public static void shiftSkirt(Battle battle, Unit un) { }
    public static void generateShotDamage(Battle battle, Unit un, Bullet b, int perc, bool preciseHit, int explosionOrient) { }
    public static void generateMineDamage(Battle battle, Unit un, Mine m, int perc) { }
    /// <summary>
    /// The adjacent subj and subjAchieve parameters share the type Dynamic, so swapping them still
    /// compiles. generateShotDamage and generateMineDamage do not route through this method.
    /// </summary>
    public static void generateBasicDamage(Battle battle, Unit un, int damage, short shellType, Dynamic subj, Dynamic subjAchieve, IShooter shooter, bool aimed, BattleSide side, Bullet b, int explosionOrient) { }
    public static void startUnitDying(Battle battle, Unit un, short shellType, Bullet b, IShooter shooter) { }
    public static void stunUnit(Battle battle, Unit un, int tick) { }
    public static void regenerate(Battle battle, Unit un) { }
    public static void energyRegenerate(Battle battle, Unit un) { }
    public static void energySpend(Battle battle, Unit un) { }
    public static void psionicCatch(Battle battle, Unit un, int x, int y, int radius) { }
    public static void psionicLetGo(Battle battle, Unit un) { }
    public static void protectWithShield(Battle battle, Unit un) { }
    public static void protectWithBuff(Battle battle, Unit un) { }
    /// <summary>
    /// Has the same parameter list as teleportUnitInner but does not call it, so a change made in
    /// the inner method does not show up here.
    /// </summary>
    public static void teleportUnit(Battle battle, Unit un, int x, int y, bool cross) { }
    public static void teleportUnitInner(Battle battle, Unit un, int x, int y, bool cross) { }
    public static void setUnRushDecr(Battle battle, Unit un) { }
    public static int calcRushNearbyCP(Battle battle, Unit un) => throw new NotImplementedException();
}
