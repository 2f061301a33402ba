/*
 * Chooses targets for the weapons of a building, turns them and fires their shots. checkEnemy
 * searches and setEnemyWeapon stores the target with the direction to it; rotate brings Orient to
 * that direction, and checkDestination then sets the weapon's bit in FlagShoot. While the bit is
 * set, processWeapons advances the round and fires whatever shot is due. Bits and weapons share
 * their index, so the order of bu.Weapons must not change while a bit is set.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A weapon that points at its target in reach fires: its bit in FlagShoot is set and its tick runs through rounds. It
/// chooses its target anew with every round; an idle one searches only when the building thinks.
/// </remarks>
public static partial class BuildingAct
{
    /// <summary>One tick of the weapons of a powered building.</summary>
    public static void processWeapons(Battle battle, Building bu)
    {
        for (int i = 0; i < bu.Weapons.Count; i++)
        {
            Weapon weapon = bu.Weapons[i];
            bool launcher = isLauncher(weapon);
            // The round advances before the target is reviewed, so a weapon whose Tick returns to
            // 0 can change its target and fire at it within the same tick.
            if (isShooting(bu, i))
            {
                WeaponAct.processShooting(weapon);
            }

            // A launcher doesn't search, so this loop fires it only if its bit is already set.
            if (!launcher)
            {
                thinkOfTarget(battle, bu, i);
            }

            // Asked again because thinkOfTarget may have set or cleared the bit.
            if (!isShooting(bu, i))
            {
                continue;
            }

            fire(battle, bu, weapon);
            // True on the last tick of the round, which is 39 for a RoundLen of 40. It comes after
            // fire, so a shot due on that tick still goes out.
            if (launcher && weapon.Tick + 1 >= weapon.WeType.RoundLen)
            {
                removeNuclearMissileAfterShooting(battle, bu);
            }
        }
    }

    /// <summary>Without power turrets end their round without shots. A missile that has been launched still leaves.</summary>
    public static void processWeaponsNoEnergy(Battle battle, Building bu)
    {
        for (int i = 0; i < bu.Weapons.Count; i++)
        {
            if (!isShooting(bu, i))
            {
                continue;
            }

            Weapon weapon = bu.Weapons[i];
            if (isLauncher(weapon))
            {
                launchWithoutEnergy(battle, bu, weapon);
                continue;
            }

            // A round at Tick 0 hasn't begun and is dropped at once; a later one runs on, without
            // a call of fire, until Tick is back at 0.
            if (weapon.Tick > 0)
            {
                WeaponAct.processShooting(weapon);
            }

            if (weapon.Tick == 0)
            {
                setShooting(bu, i, false);
            }
        }
    }

    /// <summary>Gives a weapon the best target in reach, units before buildings. Without one it keeps what it has.</summary>
    public static void checkEnemy(Battle battle, Building bu, int pos)
    {
        WeaponType type = bu.Weapons[pos].WeType;
        BattleMap map = battle.Map;
        int left = UnitsAround.previousBucket(bu.X, map.HashW);
        int bottom = UnitsAround.previousBucket(bu.Y, map.HashH);
        int right = UnitsAround.nextBucket(bu.X, map.HashW);
        int top = UnitsAround.nextBucket(bu.Y, map.HashH);
        Offset muzzle = CheckAndCalc.buildingCenter(bu);
        Offset center = centerCell(bu);
        // The minimum distance is passed squared and the maximum is not: a DistanceMin of 3
        // arrives as 9.
        Dynamic target = CheckAndCalc.findEnemyInHash(
            battle, muzzle.X, muzzle.Y, type.Distance, type.DistanceMin * type.DistanceMin, type.DamagePriority,
            bu.Alliance, left, bottom, right, top, null, 0, type.Aiming,
            type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC);
        target ??= CheckAndCalc.findEnemyBuInHash(
            battle, center.X, center.Y, muzzle.X, muzzle.Y, type.Distance, bu.Alliance, left, bottom, right, top,
            null, 0, type.Aiming);
        // An old target that is kept may be out of reach by now; thinkOfTarget therefore lets
        // checkDestination test it right after.
        if (target != null)
        {
            setEnemyWeapon(battle, bu, pos, target);
        }
    }

    /// <summary>Aims a weapon at a living target.</summary>
    public static void setEnemyWeapon(Battle battle, Building bu, int objIndex, Dynamic target)
    {
        if (!UnitAct.objAlive(battle, target))
        {
            return;
        }

        Weapon weapon = bu.Weapons[objIndex];
        weapon.Obj = target;
        // canHit compares this id later, so an object that has come to carry another id no longer
        // passes for the target.
        weapon.ObjId = UnitAct.targetId(target);
        // The calculation gets only the index of the weapon, so Obj has to be set before it.
        weapon.OrientDest = CheckAndCalc.calcFireOrientBu(battle, bu, objIndex);
        weapon.ReadyToShoot = weapon.Orient == weapon.OrientDest;
        addCommandBuildingWeaponTargeting(battle, bu, weapon, target);
    }

    /// <summary>Whether a weapon still has its target in reach. It begins to fire at one it points at, and lets go of any other.</summary>
    public static bool checkDestination(Battle battle, Building bu, int objIndex)
    {
        Weapon weapon = bu.Weapons[objIndex];
        // True as a result means only that the target is still in reach. If it has moved out of
        // the line of fire, the bit is cleared but the target stays, and rotate can follow it.
        if (!canHit(battle, bu, objIndex))
        {
            setShooting(bu, objIndex, false);
            weapon.Obj = null;
            addCommandBuildingWeaponTargeting(battle, bu, weapon, null);
            return false;
        }

        weapon.OrientDest = CheckAndCalc.calcFireOrientBu(battle, bu, objIndex);
        bool shoots = weapon.Orient == weapon.OrientDest;
        setShooting(bu, objIndex, shoots);
        if (shoots)
        {
            battle.CommandAdd.addCommandBuildingShoot(bu, weapon);
        }

        return true;
    }

    /// <summary>Turns a weapon towards its target, or else to where it was to turn.</summary>
    public static void rotate(Battle battle, Building bu, int objIndex)
    {
        Weapon weapon = bu.Weapons[objIndex];
        if (weapon.Obj != null)
        {
            weapon.OrientDest = CheckAndCalc.calcFireOrientBu(battle, bu, objIndex);
        }

        int speed = weapon.WeType.RotateSpeed;
        int step = CheckAndCalc.putInConstraints(CheckAndCalc.calcDOrient(weapon.Orient, weapon.OrientDest), -speed, speed);
        // Adding 360 keeps the angle from 0 to 359, since the remainder of a negative number is
        // negative in C#: 5 with a step of -15 becomes 350, and 350 with a step of 15 becomes 5.
        weapon.Orient = (short)((weapon.Orient + step + 360) % 360);
        battle.CommandAdd.addCommandBuildingWeaponRotate(bu, weapon, weapon.Orient);
        if (weapon.Obj != null)
        {
            weapon.ReadyToShoot = weapon.Orient == weapon.OrientDest;
        }
    }

    /// <summary>Tells the view of a weapon's target, unless the view doesn't know that target.</summary>
    public static void addCommandBuildingWeaponTargeting(Battle battle, Building bu, Weapon weapon, Dynamic target)
    {
        if (target == null || UnitAct.objCreatedOnClient(target))
        {
            battle.CommandAdd.addCommandBuildingWeaponTargeting(bu, weapon, target);
        }
    }

    /// <summary>Units around that have nothing better to do go for the last attacker.</summary>
    public static void warnNearbyFriends(Battle battle, Building bu)
    {
        Offset center = centerCell(bu);
        UnitAct.callFriends(battle, bu.Alliance, center.X, center.Y, bu.BuType.Levels[bu.Upg].Sight, bu.Attacked);
        // Cleared so that one attacker is announced once, until Attacked is set again.
        bu.Attacked = null;
    }

    /// <summary>
    /// Halves are rounded down: from X 10, a width of 3 gives 11 and a width of 4 gives 12.
    /// </summary>
    private static Offset centerCell(Building bu) => new(bu.X + bu.BuType.W / 2, bu.Y + bu.BuType.H / 2);

    private static bool isShooting(Building bu, int i) => WeaponAct.isShooting(bu.FlagShoot, i);

    private static void setShooting(Building bu, int i, bool shoots) => bu.FlagShoot = WeaponAct.withShooting(bu.FlagShoot, i, shoots);

    private static void thinkOfTarget(Battle battle, Building bu, int i)
    {
        Weapon weapon = bu.Weapons[i];
        if (isShooting(bu, i))
        {
            // Between the ends of a round nothing is reviewed, so the remaining shots go at the
            // same target.
            if (weapon.Tick == 0)
            {
                checkEnemy(battle, bu, i);
                checkDestination(battle, bu, i);
            }
        }
        else if (weapon.Obj != null && weapon.Orient == weapon.OrientDest && (weapon.ReadyToShoot || weapon.Tick == 0))
        {
            checkDestination(battle, bu, i);
            // ReadyToShoot permits one check while Tick isn't 0; after that, the weapon has to
            // wait for Tick 0 or be aimed anew.
            weapon.ReadyToShoot = false;
        }
        else if (bu.Think == (sbyte)battle.GlobalTick)
        {
            // The cast keeps the low eight bits, so the search comes round every 256 ticks: a
            // Think of 44 matches at ticks 44, 300 and 556.
            checkEnemy(battle, bu, i);
            if (weapon.Obj != null)
            {
                checkDestination(battle, bu, i);
            }
        }
    }

    private static bool canHit(Battle battle, Building bu, int i)
    {
        Weapon weapon = bu.Weapons[i];
        Dynamic target = weapon.Obj;
        // The null test must come first, as the others use the target. Aiming holds one bit for
        // each occupation: with 5, binary 101, occupations 0 and 2 can be hit and 1 can't.
        // Torpedoes also need a traceable way to the target.
        return target != null
            && UnitAct.targetId(target) == weapon.ObjId
            && ((weapon.WeType.Aiming >> CheckAndCalc.getObjOccupation(battle, target)) & 1) != 0
            && UnitAct.objAliveAndVisible(battle, target, bu.Alliance)
            && (weapon.WeType.Type != WeaponType.SHELL_TYPE_ROCKET_TORPEDO || CheckAndCalc.traceTarget(battle, bu, target))
            && CheckAndCalc.calcFireDistanceBu(battle, bu, i) <= weapon.WeType.Distance;
    }

    private static void fire(Battle battle, Building bu, Weapon weapon)
    {
        // A negative result means that no shot is due on this tick.
        if (WeaponAct.findDueShot(weapon) is >= 0 and var shot)
        {
            shoot(battle, bu, weapon, shot);
        }
    }

    private static void shoot(Battle battle, Building bu, Weapon weapon, int shot)
    {
        // Only the first shot of a round has the number 0, so the flare is shown once a round.
        if (shot == 0 && weapon.WeType.Visual.FireStyle == 1)
        {
            CommandAdd view = battle.CommandAdd;
            bool launcher = isLauncher(weapon);
            if (launcher)
            {
                // Turrets announce their fire in checkDestination, which the loop of
                // processWeapons doesn't reach for launchers.
                view.addCommandBuildingShoot(bu, weapon);
            }

            view.addCommandBuildingFlare(bu, weapon);
            if (launcher)
            {
                view.addCommandBuildingNuclearMissileReady(bu, false);
            }
        }

        // Shots are numbered from 0 here and from 1 in generateShot.
        ShotAct.generateShot(battle, null, bu, weapon, weapon.Obj, shot + 1);
    }
}
