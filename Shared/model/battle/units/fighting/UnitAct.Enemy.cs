using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>The length of the way to the enemy that counts as far from everything, in thousandths.</summary>
    private const int FarFromEnemy = 1000;

    /// <summary>Makes a living object the unit's target; with warnFriends a near one, or with anyDistance any, calls others as well.</summary>
    public static void setEnemy(Battle battle, Unit un, Dynamic dyn, bool warnFriends, bool anyDistance)
    {
        if (!objAlive(battle, dyn))
        {
            return;
        }

        if (un.MineLayingSets != null && isMineLayer(un))
        {
            interruptMineLaying(battle, un);
        }

        un.calcObjWithClose(dyn);
        Offset cell = CheckAndCalc.objectCell(dyn, un.X, un.Y);
        setUnObjXY(battle, un, cell.X, cell.Y);
        Offset point = aimPoint(dyn);
        un.ObjXPix = point.X;
        un.ObjYPix = point.Y;
        un.ObjId = targetId(dyn);
        dropPath(battle, un);
        setUnMovingGround(battle, un);
        if (warnFriends && (anyDistance || CheckAndCalc.calcFireDistance(battle, un, 0) <= Battle.WARN_MAX_DISTANCE))
        {
            warnNearbyFriends(battle, un, un.Obj);
        }

        un.TaskUntilTick = -1;
    }

    /// <summary>Units around that have nothing better to do attack the same object.</summary>
    public static void warnNearbyFriends(Battle battle, Unit un, Dynamic obj)
    {
        callFriends(battle, un.Alliance, un.X, un.Y, Math.Min(un.SightCurr, un.Side.WarnRadius), obj);
    }

    /// <summary>Units of an alliance around a cell that have nothing better to do attack an object.</summary>
    internal static void callFriends(Battle battle, int alliance, int x, int y, int radius, Dynamic obj)
    {
        int occupation = CheckAndCalc.getObjOccupation(battle, obj);
        foreach (Unit friend in UnitsAround.own(battle, alliance, x, y, radius))
        {
            if (friend.Life > 0 && friend.Obj == null && mayBeCalled(friend, occupation)
                && CheckAndCalc.calcDistanceSight(battle.MiscData, friend.X, friend.Y, x, y) <= radius)
            {
                setEnemy(battle, friend, obj, false, false);
            }
        }
    }

    public static bool objAliveAndVisible(Battle battle, Dynamic obj, sbyte al) =>
        objAlive(battle, obj) && objVisible(battle, obj, al);

    /// <summary>Whether an enemy fighter or bomber flies near, within a number of buckets.</summary>
    public static bool checkEnemyAir(Battle battle, Unit un, int radius)
    {
        BattleMap map = battle.Map;
        sbyte[][] hashAir = battle.Alliances[un.Alliance].HashAir;
        int column = UnitsAround.bucket(un.X, map.HashW);
        int row = UnitsAround.bucket(un.Y, map.HashH);
        int right = Math.Min(column + radius, map.HashW - 1);
        int top = Math.Min(row + radius, map.HashH - 1);
        for (int hx = Math.Max(column - radius, 0); hx <= right; hx++)
        {
            for (int hy = Math.Max(row - radius, 0); hy <= top; hy++)
            {
                if (hashAir[hy][hx] > 0)
                {
                    return true;
                }
            }
        }

        return false;
    }

    /// <summary>The nearest friend close by in the same layer; on a tie the first found.</summary>
    public static Unit findClosestUnit(Battle battle, Unit un)
    {
        Unit closest = null;
        int least = int.MaxValue;
        int x = un.XLogic;
        int y = un.YLogic;
        foreach (Unit friend in UnitsAround.own(battle, un.Alliance, un.X, un.Y, 2))
        {
            if (friend == un || friend.Life <= 0 || friend.Occupation != un.Occupation)
            {
                continue;
            }

            int dx = friend.XLogic - x;
            int dy = friend.YLogic - y;
            int distance = dx * dx + dy * dy;
            if (distance < least)
            {
                closest = friend;
                least = distance;
            }
        }

        return closest;
    }

    /// <summary>How far the unit is from the enemy's buildings, from 0 within the inner to 1000 beyond the outer radius of attacks.</summary>
    public static int calcUnAttackArea(Battle battle, Unit un)
    {
        BattleMap map = battle.Map;
        int inner = battle.ActRadiusMin * 100;
        int outer = battle.ActRadiusMax * 100;
        int left = UnitsAround.bucket(un.X - battle.ActRadiusMax - 2, map.HashW);
        int right = UnitsAround.bucket(un.X + battle.ActRadiusMax, map.HashW);
        int bottom = UnitsAround.bucket(un.Y - battle.ActRadiusMax - 2, map.HashH);
        int top = UnitsAround.bucket(un.Y + battle.ActRadiusMax, map.HashH);
        int least = int.MaxValue;
        foreach (Building bu in new EnemyBuildings(battle, un.Alliance, left, bottom, right, top))
        {
            if (bu.Life > 0)
            {
                Offset cell = CheckAndCalc.nearestCell(bu, un.X, un.Y);
                least = Math.Min(least, CheckAndCalc.calcDistance(battle, cell.X * 100 - un.XLogic, cell.Y * 100 - un.YLogic));
            }
        }

        if (least <= inner)
        {
            return 0;
        }

        return least > outer ? FarFromEnemy : (least - inner) * FarFromEnemy / (outer - inner);
    }

    /// <summary>By what a weapon knows its target again; 0 for a point.</summary>
    internal static int targetId(Dynamic dyn) =>
        dyn.DynCategory is DYNAMIC_CATEGORY_UNIT or DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL ? dyn.Id : 0;

    private static void interruptMineLaying(Battle battle, Unit un)
    {
        if (un.MineLayingCurr != null)
        {
            clearMineLayingCurr(battle, un);
            un.MineLayingSetCurr = null;
        }

        if (un.Task == Unit.TASK_MINE_LAYING)
        {
            setUnTask(battle, un, Unit.TASK_WAIT);
        }
    }

    /// <summary>Whether a unit without a target leaves its place for one in the given layer.</summary>
    private static bool mayBeCalled(Unit friend, int occupation)
    {
        UnitStateType state = friend.stateType();
        return friend.Forced < 1 && !isBusy(friend) && state.Armed && state.Moving && state.Undergo[occupation] > 0
            && (occupation != Unit.OCCUPATION_AIR_HELICOPTER || (state.Flags & UnitStateType.WARNED_BY_NEARBY_FRIENDS) != 0)
            && friend.TaskVisual is not (UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT or UnitTaskType.HOLD_POSITION)
            && friend.Task is not (Unit.TASK_MINE_LAYING or Unit.TASK_IMPLOSION or Unit.TASK_MINE_DETECTING or Unit.TASK_LOADING)
            && !isPlane(friend);
    }
}
