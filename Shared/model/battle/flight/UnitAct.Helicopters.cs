using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>Helicopters claim their way cell by cell, not in advance; they settle conflicts when they meet.</remarks>
public static partial class UnitAct
{
    /// <summary>Lets a helicopter take the next cell of its path. False when it has to wait or has no way.</summary>
    public static bool startMoving(Battle battle, Unit un)
    {
        bool flies = isHelicopter(un);
        BattleCell cell = nextPathCell(battle, un);
        if (!flies && ((un.stateType().Pass >> cell.Pass) & 1) == 0)
        {
            PathAct.calcOptimizedPath(battle, un);
            if (!hasPath(un))
            {
                return false;
            }

            cell = nextPathCell(battle, un);
        }

        Dynamic occupant = flies ? cell.Air : cell.Dynamic;
        if (occupant != null)
        {
            if (!thinkOfObstacle(battle, un, occupant))
            {
                return false;
            }

            cell = nextPathCell(battle, un);
            if ((flies ? cell.Air : cell.Dynamic) != null)
            {
                return false;
            }
        }

        if (flies)
        {
            cell.Air = un.Dummy;
        }
        else
        {
            cell.Dynamic = un.Dummy;
        }

        un.NextX = un.Path[0][un.PathPos];
        un.NextY = un.Path[1][un.PathPos];
        PathAct.setNextStepParams(battle, un, false);
        un.Flag |= Unit.FLAG_NEXT_CELL;
        return true;
    }

    /// <summary>What a helicopter does about who is in its next cell: give up near its objective, wait, or go round. True with a new path.</summary>
    public static bool thinkOfObstacle(Battle battle, Unit un, Dynamic obstacle)
    {
        if (un.Obj == null && isWayBlocked(battle, un)
            && CheckAndCalc.calcObjDistanceSight(battle, un, un.X, un.Y, 0) <= CloseToPoint)
        {
            if (battle.AlwaysDefend && isDefendAt(battle, un, un.ObjX, un.ObjY))
            {
                setDefend(battle, un, un.X, un.Y);
            }

            un.Forced = 0;
            setUnObjXY(battle, un, un.X, un.Y);
            return false;
        }

        Unit other = obstacle.DynCategory == DYNAMIC_CATEGORY_DUMMY ? ((Dummy)obstacle).Unit : obstacle as Unit;
        if (other != null && other.Alliance == un.Alliance && !isWithinReach(other)
            && (un.Orient + 180) % 360 != other.Orient && un.WaitForMoving < 2 * un.SpeedCurr)
        {
            un.WaitForMoving++;
            return false;
        }

        PathAct.calcOptimizedPath(battle, un);
        return hasPath(un);
    }

    private static BattleCell nextPathCell(Battle battle, Unit un) =>
        battle.Map.Cells[un.Path[1][un.PathPos]][un.Path[0][un.PathPos]];

    private static bool isWayBlocked(Battle battle, Unit un)
    {
        for (int i = un.PathPos; i < un.PathLen; i++)
        {
            if (PathAct.checkObstacle(battle, un, un.Path[0][i], un.Path[1][i], un.Cross[i], false) == 0)
            {
                return false;
            }
        }

        return true;
    }
}
