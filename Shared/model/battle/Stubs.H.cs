/*
 * Carries the enemy search, visibility and weapon targeting calls of UnitAct, and the shooting
 * call of WeaponAct. Searches and yes or no questions throw NotImplementedException, while the
 * void setters and think methods return without changing unit or weapon. An enemy passed to
 * setEnemy or setEnemyWeapon is not kept, so the matching clear call has nothing to remove.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    public static void checkEnemy(Battle battle, Unit un, int pos) { }
    /// <summary>
    /// The radius and hash bounds are adjacent int parameters, so swapped values such as radius and
    /// minRadius still compile. No null comes back to mean that nothing was found, because the call
    /// throws.
    /// </summary>
    public static Unit findEnemyInHashSight(Battle battle, Unit un, int radius, int minRadius, int unmoveableWeaponDist, sbyte[] priority, sbyte alliance, int hx1, int hy1, int hx2, int hy2, sbyte aiming, bool areaCover) => throw new NotImplementedException();
    /// <summary>
    /// Differs from findEnemyInHashSight by having no priority array and no areaCover, and by
    /// ending in towerPriorityType, so positional arguments cannot be copied from one call to the
    /// other.
    /// </summary>
    public static Building findEnemyBuInHashSight(Battle battle, Unit un, int radius, int minRadius, int unmoveableWeaponDist, sbyte alliance, int hx1, int hy1, int hx2, int hy2, sbyte aiming, sbyte towerPriorityType) => throw new NotImplementedException();
    public static int calcBuPriority(Battle battle, Building bu, sbyte towerPriorityType) => throw new NotImplementedException();
    public static void setEnemy(Battle battle, Unit un, Dynamic dyn, bool warnFriends, bool anyDistance) { }
    public static void warnNearbyFriends(Battle battle, Unit un, Dynamic obj) { }
    /// <summary>
    /// Names its last parameter al, while objVisible calls its own alliance, so named arguments do
    /// not carry over between the two.
    /// </summary>
    public static bool objAliveAndVisible(Battle battle, Dynamic obj, sbyte al) => throw new NotImplementedException();
    public static bool checkEnemyAir(Battle battle, Unit un, int radius) => throw new NotImplementedException();
    public static Unit findClosestUnit(Battle battle, Unit un) => throw new NotImplementedException();
    public static int calcUnAttackArea(Battle battle, Unit un) => throw new NotImplementedException();
    public static bool checkGAIEnemyFoggers(Battle battle, Unit un) => throw new NotImplementedException();
    public static void setVisibility(Battle battle, Unit un, bool cliented) { }
    public static bool isFoggerVisible(Battle battle, Unit un) => throw new NotImplementedException();
    public static void shieldFogModeChange(Battle battle, Unit un, int state) { }
    public static bool isFoggerAwayOfTarget(EmptyTarget et, Unit fogger, int radius) => throw new NotImplementedException();
    public static sbyte getVisible(Battle battle, Unit un) => throw new NotImplementedException();
    public static void thinkWeapons(Battle battle, Unit un) { }
    public static void setEnemyWeapon(Battle battle, Unit un, int objIndex, Dynamic dyn) { }
    public static void clearEnemyWeapon(Battle battle, Unit un, int objIndex) { }
    public static bool checkWeaponsOrient(Battle battle, Unit un) => throw new NotImplementedException();
    public static bool verifyWeaponOrient(Battle battle, Unit un, int pos, Dynamic obj) => throw new NotImplementedException();
    public static void addCommandUnitWeaponTargeting(Battle battle, Unit un, Weapon weapon, Dynamic target) { }
    public static bool isDefendAt(Battle battle, Unit un, int x, int y) => throw new NotImplementedException();
}

public static partial class WeaponAct
{
    public static void processShooting(Weapon weapon) { }
}
