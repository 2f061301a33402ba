/*
 * Gives a weapon of a unit its target, which may differ from the target of the unit.
 * checkWeaponEnemy tries the unit's target and then the preferred one, and otherwise hands over to
 * searchForWeapon, which keeps a fitting unit or looks for units first and buildings second. The
 * shared tests are isInRange for the distance and verifyWeaponOrient for the direction. Weapon
 * numbers start at 1, so pos - 1 is the index in un.Weapons.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    // Values of WalkingShot.
    private const sbyte NeedsUnitInReach = 0;
    /// <summary>
    /// Such a weapon searches even while the unit's own target is out of reach.
    /// </summary>
    private const sbyte ShootsUnderWay = 1;
    /// <summary>
    /// Such a weapon doesn't search for itself, and it is the one kind whose minimum distance
    /// counts.
    /// </summary>
    private const sbyte OnlyUnitTarget = 2;

    /// <summary>
    /// Finds a target for a weapon: the unit's own, the one its player prefers, the one the weapon has, or the best
    /// within its reach.
    /// </summary>
    private static void checkWeaponEnemy(Battle battle, Unit un, int pos)
    {
        Weapon weapon = un.Weapons[pos - 1];
        WeaponType type = weapon.WeType;
        if (!isWithinReach(un) && type.WalkingShot == NeedsUnitInReach)
        {
            clearEnemyWeapon(battle, un, pos);
            return;
        }

        bool averse = isHelicopterAverse(un);
        // A standing unit under a forced order against a helicopter, which it is averse to, skips
        // its own and its preferred target here, so that its first weapon may look for something
        // else, even if the unit has to turn for it.
        bool turnsForHelicopter = pos == 1 && averse && un.Forced >= 1 && !un.Moving && un.Obj is Unit target && isHelicopter(target);
        if (!turnsForHelicopter)
        {
            // The null test must come first, since isForUnitTarget reads un.Obj. Unless forced or
            // facing a wall, a weapon that outranges the sight chooses for itself:
            // DistanceOriginal 900 is 9 cells, which is too far for a sight of 8.
            bool mayShare = un.Obj != null && !(pos == 2 && averse) && isForUnitTarget(un, type, pos);
            if (mayShare && canTake(battle, un, pos, un.Obj, un.Distance))
            {
                setEnemyWeapon(battle, un, pos, un.Obj);
                return;
            }

            Dynamic preferred = un.ObjPreferred;
            if (preferred != null && canTake(battle, un, pos, preferred, CheckAndCalc.calcFireDistanceMisc(battle, un, preferred)))
            {
                setEnemyWeapon(battle, un, pos, preferred);
                return;
            }
        }

        // Returning here leaves the weapon with the target it had; nothing is cleared.
        if (un.TaskVisual is UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT || type.WalkingShot == OnlyUnitTarget
            || (type.WalkingShot != ShootsUnderWay && !isWithinReach(un)))
        {
            return;
        }

        searchForWeapon(battle, un, pos, turnsForHelicopter);
    }

    /// <summary>The first weapon shoots at what the unit attacks; the others look for themselves unless they are told to.</summary>
    private static bool isForUnitTarget(Unit un, WeaponType type, int pos) =>
        un.Forced >= 1 || un.Obj.DynCategory == DYNAMIC_CATEGORY_WALL
        || ((pos == 1 || type.WalkingShot == OnlyUnitTarget) && type.DistanceOriginal / 100 <= un.SightCurr);

    private static bool canTake(Battle battle, Unit un, int pos, Dynamic obj, int distance)
    {
        Weapon weapon = un.Weapons[pos - 1];
        WeaponType type = weapon.WeType;
        return aimsAt(type.Aiming, CheckAndCalc.getObjOccupation(battle, obj))
            && (obj.DynCategory != DYNAMIC_CATEGORY_EMPTY_TARGET || (type.Type & 1) != 0)
            && isInRange(un, weapon, distance)
            && verifyWeaponOrient(battle, un, pos, obj)
            && objAliveAndVisible(battle, obj, un.Alliance);
    }

    private static void searchForWeapon(Battle battle, Unit un, int pos, bool turnsForHelicopter)
    {
        Weapon weapon = un.Weapons[pos - 1];
        // A unit that still fits is kept without looking for a better one. A building isn't kept
        // at this point, so a weapon firing at one turns to a unit as soon as the search finds it.
        if (weapon.Obj is Unit && keepsTarget(battle, un, pos))
        {
            return;
        }

        WeaponType type = weapon.WeType;
        BattleMap map = battle.Map;
        int left = UnitsAround.previousBucket(un.X, map.HashW);
        int right = UnitsAround.nextBucket(un.X, map.HashW);
        int bottom = UnitsAround.previousBucket(un.Y, map.HashH);
        int top = UnitsAround.nextBucket(un.Y, map.HashH);
        int reach = weaponReach(un, type);
        Unit aimer = turnsForHelicopter ? null : un;
        Dynamic enemy = CheckAndCalc.findEnemyInHash(
            battle, un.XLogic, un.YLogic, reach, weaponMinReach(type), type.DamagePriority, un.Alliance,
            left, bottom, right, top, aimer, pos, type.Aiming, type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC);
        if (enemy == null)
        {
            // No unit was found, so a building that still fits stays the target.
            if ((type.Aiming & SurfaceAiming) == 0 || (weapon.Obj is Building && keepsTarget(battle, un, pos)))
            {
                return;
            }

            enemy = CheckAndCalc.findEnemyBuInHash(
                battle, un.X, un.Y, un.XLogic, un.YLogic, reach, un.Alliance, left, bottom, right, top, aimer, pos, type.Aiming);
        }

        if (enemy == null)
        {
            return;
        }

        // The search ran without an aimer, so the direction is tested here. If it doesn't fit, the
        // unit is told to turn and the weapon gets no new target yet; a later call can set it once
        // the unit faces the enemy.
        if (turnsForHelicopter && !verifyWeaponOrient(battle, un, pos, enemy))
        {
            un.OrientDest = CheckAndCalc.calcFireOrientMisc(battle, un, enemy);
            return;
        }

        setEnemyWeapon(battle, un, pos, enemy);
    }

    /// <summary>
    /// Both callers test the type of weapon.Obj first, so it isn't null here.
    /// </summary>
    private static bool keepsTarget(Battle battle, Unit un, int pos)
    {
        Weapon weapon = un.Weapons[pos - 1];
        return objAliveAndVisible(battle, weapon.Obj, un.Alliance)
            && isInRange(un, weapon, CheckAndCalc.calcFireDistance(battle, un, pos))
            && verifyWeaponOrient(battle, un, pos, weapon.Obj);
    }

    /// <summary>Distances are squared, as everywhere between weapons and targets.</summary>
    private static bool isInRange(Unit un, Weapon weapon, int distance) =>
        distance >= weaponMinReach(weapon.WeType) && distance <= weaponReach(un, weapon.WeType);

    private static int weaponReach(Unit un, WeaponType type)
    {
        if (!un.SniperInForest)
        {
            return type.Distance;
        }

        // The drop is taken off before squaring: 900 less 200 gives 700, squared 490,000, whereas
        // 810,000 less 40,000 would be far too much.
        int reach = type.DistanceOriginal - un.Side.ForestFireDistDrop;
        return reach * reach;
    }

    /// <summary>
    /// Squared to match the distances it is compared with: a DistanceMin of 200 gives 40,000.
    /// </summary>
    private static int weaponMinReach(WeaponType type) =>
        type.WalkingShot == OnlyUnitTarget ? type.DistanceMin * type.DistanceMin : 0;
}
