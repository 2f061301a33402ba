using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// With a target, distance and reach (Undergo) are squared hundredths of a cell; without one the distance is the
/// cells to the objective and the reach 0.
/// </remarks>
public static partial class UnitAct
{
    /// <summary>How close a unit has to come to what it cannot see or hit from afar: one and a half cells, squared.</summary>
    private const int BlindReach = 150 * 150;

    /// <summary>Brings distance and reach up to date. A unit that is within reach stops.</summary>
    public static void setUnDistanceAndUndergo(Battle battle, Unit un)
    {
        if (un.Obj != null)
        {
            un.Undergo = calcReach(battle, un);
            un.Distance = CheckAndCalc.calcFireDistance(battle, un, 0);
        }
        else if (un.Task == Unit.TASK_IMPLOSION && un.ImplosionCurr != null)
        {
            Offset cell = CheckAndCalc.nearestCell(un.ImplosionCurr, un.X, un.Y);
            un.Undergo = 1;
            un.Distance = CheckAndCalc.calcDistance(battle, cell.X - un.X, cell.Y - un.Y);
        }
        else
        {
            un.Undergo = 0;
            un.Distance = CheckAndCalc.calcObjDistanceSight(battle, un, un.X, un.Y, 0);
        }

        if (isWithinReach(un))
        {
            dropPath(battle, un);
        }
    }

    /// <summary>
    /// Checks the unit's own target (objIndex 0) or the one of a weapon (counted from 1): it is followed, or dropped
    /// when it is no longer worth it. False when the unit's own target was dropped.
    /// </summary>
    public static bool checkDestination(Battle battle, Unit un, int objIndex)
    {
        if (objIndex > 0)
        {
            checkWeaponTarget(battle, un, objIndex);
            return true;
        }

        Dynamic target = un.Obj;
        bool visible = objVisible(battle, target, un.Alliance);
        bool valid = isValidTarget(battle, un, target, un.ObjId, un.stateType().Aiming);
        int pointDistance = CheckAndCalc.calcObjDistanceSight(battle, un, un.X, un.Y, -1);
        int targetDistance = CheckAndCalc.calcObjDistanceSight(battle, un, un.X, un.Y, 0);
        int sight = un.UnType.Spec == UnitType.SPEC_SNIPER ? un.UnType.States[1].Sight : un.SightCurr + 2;
        if (valid && (targetDistance <= sight || (visible && isInPursuit(battle, un))))
        {
            followTarget(battle, un, target);
        }

        bool expired = target.DynCategory == DYNAMIC_CATEGORY_WALL && un.TaskUntilTick >= 0 && battle.GlobalTick >= un.TaskUntilTick;
        bool vanished = !valid && (targetDistance <= un.SightCurr || un.Forced < 1 || (visible && isWithinReach(un)));
        bool escaped = !isPlane(un) && (!canFight(un) || (targetDistance > sight && pointDistance <= un.SightCurr));
        if (expired || vanished || escaped)
        {
            dropTarget(battle, un);
            if (expired)
            {
                un.TaskUntilTick = -1;
            }

            return false;
        }

        if (valid && !visible)
        {
            un.Undergo = BlindReach;
        }

        return true;
    }

    /// <summary>Gives up a detour that has become more than half as long again as the straight way.</summary>
    public static void checkPathOptimalWhileObjClose(Battle battle, Unit un)
    {
        int distance = Math.Max(Math.Abs(un.ObjX - un.X), Math.Abs(un.ObjY - un.Y));
        if ((distance * 3) >> 1 < un.PathLen - un.PathPos)
        {
            PathAct.cleanPath(battle, un, -1);
        }
    }

    /// <summary>Turns the body as far as the weapons' turning range needs it.</summary>
    public static void thinkOfOrientDest(Battle battle, Unit un)
    {
        int range = WeaponType.FREE_TURRET;
        int occupation = CheckAndCalc.getObjOccupation(battle, un.Obj);
        foreach (Weapon weapon in un.Weapons)
        {
            if (weapon.State == un.State && aimsAt(weapon.WeType.Aiming, occupation))
            {
                range = Math.Min(range, weapon.WeType.RotateDiap);
            }
        }

        if (range >= WeaponType.FREE_TURRET)
        {
            return;
        }

        int orient = CheckAndCalc.calcFireOrient(battle, un, 0);
        if (range < 90)
        {
            un.OrientDest = (short)orient;
            return;
        }

        int turn = CheckAndCalc.calcDOrient(un.Orient, orient);
        int half = range / 2;
        if (turn > half || turn < -half)
        {
            un.OrientDest = (short)((un.Orient + turn + (turn >= 1 ? -half : half) + 360) % 360);
        }
    }

    private static bool aimsAt(sbyte aiming, int occupation) => ((aiming >> occupation) & 1) != 0;

    private static void dropPath(Battle battle, Unit un)
    {
        if (hasPath(un) || un.PathCut >= 0)
        {
            PathAct.cleanPath(battle, un, -1);
        }
    }

    private static void forgetTarget(Battle battle, Unit un)
    {
        un.calcObjWithClose(null);
        setUnObjXY(battle, un, un.X, un.Y);
    }

    private static void dropTarget(Battle battle, Unit un)
    {
        un.Forced = 0;
        PathAct.cleanPath(battle, un, -1);
        un.ObjXPix = -1;
        forgetTarget(battle, un);
    }

    private static int calcReach(Battle battle, Unit un)
    {
        UnitType type = un.UnType;
        int occupation = CheckAndCalc.getObjOccupation(battle, un.Obj);
        if (CheckAndCalc.isInside(battle.Map, un.ObjX, un.ObjY)
            && (!objVisible(battle, un.Obj, un.Alliance) || isTorpedoBlocked(battle, un, occupation)))
        {
            return BlindReach;
        }

        if (type.Spec == UnitType.SPEC_SUBMARINE)
        {
            return type.States[isForSurfaced(battle, un) ? 1 : 0].Undergo[occupation];
        }

        UnitStateType state = un.stateType();
        if (un.SniperInForest)
        {
            int reach = state.UndergoOriginal[occupation] - un.Side.ForestFireDistDrop;
            return reach * reach;
        }

        return state.Undergo[occupation];
    }

    private static bool isTorpedoBlocked(Battle battle, Unit un, int occupation) =>
        un.UnType.Torpedo && occupation is Unit.OCCUPATION_WATER or Unit.OCCUPATION_SUBWATER
        && !CheckAndCalc.traceTarget(battle, un, un.Obj);

    /// <summary>A submarine attacks ships from below and everything else from the surface.</summary>
    private static bool isForSurfaced(Battle battle, Unit un) =>
        !CheckAndCalc.isWater(battle.Map, un.ObjX, un.ObjY) || un.Obj.DynCategory == DYNAMIC_CATEGORY_EMPTY_TARGET;

    private static bool isValidTarget(Battle battle, Unit un, Dynamic target, int id, sbyte aiming)
    {
        bool point = target.DynCategory == DYNAMIC_CATEGORY_EMPTY_TARGET;
        return objAlive(battle, target)
            && (point ? 0 : target.Id) == id
            && (point || target.Alliance != un.Alliance)
            && aimsAt(aiming, CheckAndCalc.getObjOccupation(battle, target))
            && (point || un.stateType().Armed || un.UnType.Type == UnitType.UNIT_TYPE_ARTILLERY);
    }

    private static void checkWeaponTarget(Battle battle, Unit un, int objIndex)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        Dynamic target = weapon.Obj;
        if (!isValidTarget(battle, un, target, weapon.ObjId, weapon.WeType.Aiming)
            || !objVisible(battle, target, un.Alliance)
            || !isInRange(un, weapon, CheckAndCalc.calcFireDistance(battle, un, objIndex))
            || (target.DynCategory == DYNAMIC_CATEGORY_EMPTY_TARGET && target != un.Obj)
            || (weapon.WeType.Type == WeaponType.SHELL_TYPE_ROCKET_TORPEDO && !CheckAndCalc.traceTarget(battle, un, target))
            || !verifyWeaponOrient(battle, un, objIndex, target))
        {
            clearEnemyWeapon(battle, un, objIndex);
            return;
        }

        weapon.OrientDest = CheckAndCalc.calcFireOrient(battle, un, objIndex);
        setShooting(un, objIndex - 1, weapon.Orient == weapon.OrientDest);
    }

    /// <summary>Whether the unit keeps after a visible target that is farther than it would look.</summary>
    private static bool isInPursuit(Battle battle, Unit un) =>
        un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER || CheckAndCalc.calcFireDistance(battle, un, 0) <= un.Undergo;

    private static void followTarget(Battle battle, Unit un, Dynamic target)
    {
        Offset cell = CheckAndCalc.objectCell(target, un.X, un.Y);
        setUnObjXY(battle, un, cell.X, cell.Y);
        if (un.UnType.Type != UnitType.UNIT_TYPE_FIGHTER)
        {
            return;
        }

        Offset point = aimPoint(target);
        if (un.ObjXPix != point.X || un.ObjYPix != point.Y)
        {
            un.ObjXPix = point.X;
            un.ObjYPix = point.Y;
            FlightAct.buildFlightMap(battle, un);
        }
    }

    /// <summary>Where a plane flies to for a target; for a point on the ground the centre of its cell is exact enough.</summary>
    private static Offset aimPoint(Dynamic target) => target is EmptyTarget point
        ? new Offset(100 * point.X, 100 * point.Y)
        : CheckAndCalc.objectPoint(target);

    /// <summary>A unit that cannot or must not move fights only what it reaches from where it stands.</summary>
    private static bool canFight(Unit un) =>
        (un.stateType().Moving && un.TaskVisual != UnitTaskType.HOLD_POSITION) || isWithinReach(un) || isDeploying(un);

    /// <summary>In the last stage of the change into its special mode.</summary>
    private static bool isDeploying(Unit un) =>
        isChangingMode(un) && un.State == Unit.STATE_SPECIAL && un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM;
}
