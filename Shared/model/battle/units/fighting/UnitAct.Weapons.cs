namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A weapon that points at its target is engaged: its bit in FlagShoot is set. Then its tick runs through rounds,
/// and a round that has begun ends even if the target is lost. Weapons are numbered from 1 where 0 stands for the
/// unit itself.
/// </remarks>
public static partial class UnitAct
{
    private const int LimitedTurret = WeaponType.FREE_TURRET - 1;

    /// <summary>Lets every weapon look after its target, and then those that are engaged fire.</summary>
    public static void thinkWeapons(Battle battle, Unit un)
    {
        if (un.Weapons == null)
        {
            return;
        }

        for (int i = 0; i < un.Weapons.Count; i++)
        {
            thinkOfTarget(battle, un, i);
        }

        for (int i = 0; i < un.Weapons.Count; i++)
        {
            if (isShooting(un, i))
            {
                fire(battle, un, i);
            }
        }
    }

    /// <summary>Gives a weapon a target that it can aim at.</summary>
    public static void setEnemyWeapon(Battle battle, Unit un, int objIndex, Dynamic dyn)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        bool unready = un.State == Unit.STATE_USUAL && un.UnType.Spec is UnitType.SPEC_SNIPER or UnitType.SPEC_GRENADEER;
        if (unready || !aimsAt(weapon.WeType.Aiming, CheckAndCalc.getObjOccupation(battle, dyn)))
        {
            return;
        }

        int id = targetId(dyn);
        if (dyn != weapon.Obj || id != weapon.ObjId)
        {
            setShooting(un, objIndex - 1, false);
            weapon.Obj = dyn;
            weapon.ObjId = id;
            addCommandUnitWeaponTargeting(battle, un, weapon, dyn);
        }

        weapon.OrientDest = CheckAndCalc.calcFireOrient(battle, un, objIndex);
        weapon.ReadyToShoot = weapon.Orient == weapon.OrientDest;
    }

    /// <summary>Takes the target from a weapon, which turns back to where the body turns.</summary>
    public static void clearEnemyWeapon(Battle battle, Unit un, int objIndex)
    {
        un.Weapons[objIndex - 1].OrientDest = un.OrientDest;
        releaseTarget(battle, un, objIndex - 1);
    }

    /// <summary>Brings all weapons to rest once the body has turned. True when they all point along it.</summary>
    public static bool checkWeaponsOrient(Battle battle, Unit un)
    {
        if (un.Orient != un.OrientDest)
        {
            return false;
        }

        bool atRest = true;
        for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            if (weapon.Orient != un.Orient)
            {
                weapon.OrientDest = un.OrientDest;
                atRest = false;
            }

            releaseTarget(battle, un, i);
        }

        return atRest;
    }

    /// <summary>Whether an object lies in the sector of a weapon, as it points now and as the body stands and will stand.</summary>
    public static bool verifyWeaponOrient(Battle battle, Unit un, int pos, Dynamic obj)
    {
        Weapon weapon = un.Weapons[pos - 1];
        int range = weapon.WeType.RotateDiap;
        if (range > LimitedTurret)
        {
            return true;
        }

        int orient = CheckAndCalc.calcFireOrientMisc(battle, un, obj);
        return CheckAndCalc.isAngleBetween(orient, weapon.Orient - range, weapon.Orient + range)
            && CheckAndCalc.isAngleBetween(orient, un.Orient - range, un.Orient + range)
            && CheckAndCalc.isAngleBetween(orient, un.OrientDest - range, un.OrientDest + range);
    }

    /// <summary>Tells the view of a weapon's target, unless the view doesn't know that target.</summary>
    public static void addCommandUnitWeaponTargeting(Battle battle, Unit un, Weapon weapon, Dynamic target)
    {
        if (target == null || objCreatedOnClient(target))
        {
            battle.CommandAdd.addCommandUnitWeaponTargeting(un, weapon, target);
        }
    }

    /// <summary>Whether the unit guards exactly this cell.</summary>
    public static bool isDefendAt(Battle battle, Unit un, int x, int y)
    {
        if (un.Patrol is not { Length: 1 })
        {
            return false;
        }

        Coordinate post = un.Patrol.Points[0];
        return battle.Version >= RulesSince.PostsByCell ? x == cellOf(post.X) && y == cellOf(post.Y) : x == post.X && y == post.Y;
    }

    private static bool isShooting(Unit un, int i) => WeaponAct.isShooting(un.FlagShoot, i);

    private static void setShooting(Unit un, int i, bool shoots) => un.FlagShoot = WeaponAct.withShooting(un.FlagShoot, i, shoots);

    private static void releaseTarget(Battle battle, Unit un, int i)
    {
        Weapon weapon = un.Weapons[i];
        setShooting(un, i, false);
        weapon.Obj = null;
        addCommandUnitWeaponTargeting(battle, un, weapon, null);
    }

    private static void thinkOfTarget(Battle battle, Unit un, int i)
    {
        Weapon weapon = un.Weapons[i];
        WeaponType type = weapon.WeType;
        bool shooting = isShooting(un, i);
        if (shooting && un.UnType.Type == UnitType.UNIT_TYPE_PSIONIC && weapon.Tick >= type.ShotLength - 1)
        {
            endPsionicAttack(battle, un, i);
        }
        else if (isHeld(un, weapon))
        {
            if (shooting && (weapon.Tick == 0 || weapon.Tick >= type.ShotLength))
            {
                cease(battle, un, i);
            }

            weapon.ReadyToShoot = false;
        }
        else if (shooting)
        {
            recheckTarget(battle, un, i);
        }
        else if (weapon.Tick == 0 && isTimeToSearch(battle, un, type))
        {
            checkEnemy(battle, un, i + 1);
        }

        if (weapon.Obj != null && weapon.State == un.State && !isShooting(un, i) && weapon.Orient == weapon.OrientDest
            && (weapon.ReadyToShoot || weapon.Tick == 0))
        {
            checkDestination(battle, un, i + 1);
            weapon.ReadyToShoot = false;
        }
    }

    private static void endPsionicAttack(Battle battle, Unit un, int i)
    {
        un.Forced = 0;
        PathAct.cleanPath(battle, un, -1);
        releaseTarget(battle, un, i);
        forgetTarget(battle, un);
    }

    private static bool isHeld(Unit un, Weapon weapon)
    {
        if (isBusy(un) || weapon.State != un.State || un.Task == Unit.TASK_IMPLOSION
            || un.TaskVisual is UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT)
        {
            return true;
        }

        return isPlane(un)
            ? un.FlightMap.TakingOffOrLanding
            : !un.Moving && weapon.WeType.RotateDiap <= LimitedTurret && !isWithinReach(un);
    }

    /// <summary>The last weapon to cease fire lets a change of mode go on.</summary>
    private static void cease(Battle battle, Unit un, int i)
    {
        setShooting(un, i, false);
        un.Weapons[i].Obj = null;
        if (isChangingMode(un) && un.FlagShoot == 0)
        {
            un.SiegeStage = Unit.SIEGE_STAGE_ROTATE_WEAPONS;
            if (checkWeaponsOrient(battle, un))
            {
                trySiegeTransform(battle, un);
            }
        }

        addCommandUnitWeaponTargeting(battle, un, un.Weapons[i], null);
    }

    /// <summary>An engaged weapon changes its target between rounds, or after the shots of a round when it has lost it.</summary>
    private static void recheckTarget(Battle battle, Unit un, int i)
    {
        Weapon weapon = un.Weapons[i];
        if (weapon.Tick == 0)
        {
            checkEnemy(battle, un, i + 1);
            if (isShooting(un, i))
            {
                checkDestination(battle, un, i + 1);
                weapon.ReadyToShoot = false;
            }
        }
        else if (!un.InForest && weapon.Tick >= weapon.WeType.ShotLength && weapon.Tick % 4 == 0)
        {
            checkDestination(battle, un, i + 1);
            if (weapon.Obj == null)
            {
                checkEnemy(battle, un, i + 1);
            }
        }
    }

    private static bool isTimeToSearch(Battle battle, Unit un, WeaponType type) =>
        type.AirAiming && checkEnemyAir(battle, un, 1)
            ? ((battle.GlobalTick + un.Id) & 1) != 0
            : (sbyte)battle.GlobalTick == un.Think;
}
