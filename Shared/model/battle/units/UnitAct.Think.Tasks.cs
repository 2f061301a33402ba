/*
 * Carries out the standing orders of a unit: laying and sweeping mines, blowing up buildings,
 * patrolling, following a group and guarding a post. In each thought endOrderAtDestination closes
 * an order that is fulfilled, keepTaskUp does what is needed even on the way, and goOnWithTask
 * picks the next move of a unit that stands with nowhere to go. The task methods mostly just set a
 * new objective through setUnObjXY; the path is planned later in the same thought. TaskUntilTick
 * is negative while no timed work runs.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Timed work has two phases: reaching its cell sets the tick at which the unit thinks next, and that thinking
/// finds the work done.
/// </remarks>
public static partial class UnitAct
{
    /// <summary>
    /// Ticks between the start of an implosion and the thought that finishes it.
    /// </summary>
    private const int ImplosionTime = 100;
    /// <summary>
    /// From this many living leaders on, follow drops the outermost coordinates; two values remain
    /// at least, so the division is never by zero.
    /// </summary>
    private const int Crowd = 4;

    /// <summary>
    /// A missing list counts as an empty one. Mines still to be laid or swept keep the order open
    /// although the unit has arrived.
    /// </summary>
    private static void endOrderAtDestination(Battle battle, Unit un)
    {
        bool sweeps = un.Task == Unit.TASK_MINE_DETECTING && un.MinesDetected is { Count: > 0 };
        if (un.DestX == un.X && un.DestY == un.Y && un.MineLayingSets is not { Count: > 0 } && !sweeps)
        {
            endOrder(battle, un);
        }
    }

    /// <summary>The unit has done what it was sent for.</summary>
    private static void endOrder(Battle battle, Unit un)
    {
        // goOnWithTask takes a negative DestX as having no destination, so the unit isn't sent
        // there again.
        un.DestX = -1;
        if (un.Task == Unit.TASK_MINE_DETECTING)
        {
            clearMineDetectingTask(battle, un);
        }
        else if (un.Task == Unit.TASK_LOADING)
        {
            clearLoadingTask(battle, un);
        }
    }

    /// <summary>
    /// Unlike goOnWithTask this also runs while the unit moves, so a sweeper finds mines on its
    /// way.
    /// </summary>
    private static void keepTaskUp(Battle battle, Unit un)
    {
        switch (un.Task)
        {
            case Unit.TASK_MINE_LAYING:
                checkMineLaying(battle, un);
                break;
            case Unit.TASK_MINE_DETECTING:
                checkMineDetected(battle, un);
                detectMines(battle, un);
                break;
            case Unit.TASK_TRANSPORT_LOAD:
                loadUnits(battle, un);
                break;
            case Unit.TASK_TRANSPORT_UNLOAD:
                unloadUnits(battle, un);
                break;
            // Only a building that is still marked is checked; once implode has set
            // IMPLOSION_PROGRESS this case no longer applies.
            case Unit.TASK_IMPLOSION when un.ImplosionCurr is { ImplosionStage: Building.IMPLOSION_MARKED }:
                checkImplosion(battle, un);
                break;
        }
    }

    /// <summary>
    /// What a unit does that has nowhere to go at the moment. True when its order ends if no way leads on to the
    /// destination.
    /// </summary>
    private static bool goOnWithTask(Battle battle, Unit un)
    {
        // The order of the branches is the order of precedence: mine laying, for instance, comes
        // before following, and both come before the way back to DestX.
        if (un.Task == Unit.TASK_MINE_LAYING)
        {
            layMine(battle, un);
        }
        else if (un.Task == Unit.TASK_MINE_DETECTING && un.MineDetected != null)
        {
            sweepMine(battle, un);
        }
        else if (un.Task == Unit.TASK_IMPLOSION && un.State == Unit.STATE_SPECIAL && un.Energy >= un.stateType().EnWaste)
        {
            implode(battle, un);
        }
        else if (un.Task == Unit.TASK_PATROL)
        {
            patrol(battle, un);
        }
        else if (un.MineLayingSets is { Count: > 0 } && isMineLayer(un))
        {
            tryToLayMine(battle, un);
        }
        else if (un.UnitsToFollow != null && !isCaptive(un))
        {
            follow(battle, un);
        }
        else if (un.DestX >= 0)
        {
            // A detour may have changed the objective, so the destination is set again. A loading
            // unit, or a sweeper with no mines left, returns true; if think then finds no path, it
            // ends the order instead of trying for good.
            setUnObjXY(battle, un, un.DestX, un.DestY);
            return un.Task == Unit.TASK_LOADING || (un.Task == Unit.TASK_MINE_DETECTING && un.MinesDetected.Count == 0);
        }
        else if (battle.AlwaysDefend && un.Attack == null && un.Patrol is { Length: > 0 })
        {
            returnToPost(battle, un);
        }

        return false;
    }

    /// <summary>
    /// Think takes the low eight bits of the tick: at tick 200 a duration of 100 gives 300, stored
    /// as 44.
    /// </summary>
    private static void startWork(Battle battle, Unit un, int duration)
    {
        un.TaskUntilTick = battle.GlobalTick + duration;
        un.Think = (sbyte)un.TaskUntilTick;
    }

    /// <summary>
    /// Takes three kinds of thought: walk to the cell, start the work, finish it. The last branch
    /// tests only that TaskUntilTick is set, so the timing rests on un.Think.
    /// </summary>
    private static void layMine(Battle battle, Unit un)
    {
        MineLaying lay = un.MineLayingCurr;
        if (un.X != lay.X || un.Y != lay.Y)
        {
            setUnObjXY(battle, un, lay.X, lay.Y);
        }
        else if (un.TaskUntilTick < 0)
        {
            startWork(battle, un, lay.Type.SetTime);
            // The job leaves its set as the work begins, but MineLayingCurr keeps it until the
            // mine is in the ground.
            removeMineLayingFromSet(battle, un.Side, un.MineLayingSetCurr, lay);
            un.MineLayingSetCurr = null;
            battle.CommandAdd.addCommandUnitMineLay(un);
            un.LastActionTick = -1;
        }
        else
        {
            un.TaskUntilTick = -1;
            putMine(battle, un, lay.Mine);
            un.MineLayingCurr = null;
            // putMine has set the task to waiting, so the next job has to be taken up here; the
            // visual task stays until the last mine is laid.
            if (un.MineLayingSets.Count > 0)
            {
                tryToLayMine(battle, un);
            }
            else
            {
                setUnTaskVisual(battle, un, UnitTaskType.NONE);
            }
        }
    }

    /// <summary>
    /// A cell holds one mine, so an old one is taken out before the new one is written. The view
    /// hears only of mines that are shown.
    /// </summary>
    private static void putMine(Battle battle, Unit un, Mine mine)
    {
        CommandAdd view = battle.CommandAdd;
        BattleCell cell = battle.Map.Cells[un.Y][un.X];
        Mine old = cell.Mine;
        if (old != null)
        {
            removeMine(battle, old);
            if (old.Shown)
            {
                view.addCommandMineRemove(old, false);
            }
        }

        cell.Mine = mine;
        battle.Alliances[un.Alliance].Mines.Add(mine);
        addMineToHash(battle, mine);
        setUnTask(battle, un, Unit.TASK_WAIT);
        if (mine.Shown)
        {
            view.addCommandMineLaying(mine);
        }

        view.addCommandUnitIdle(un);
    }

    /// <summary>
    /// Same phases as layMine. The mine is kept in a local because clearMineDetected ends the
    /// unit's hold on it before it is removed.
    /// </summary>
    private static void sweepMine(Battle battle, Unit un)
    {
        Mine mine = un.MineDetected;
        if (un.X != mine.X || un.Y != mine.Y)
        {
            setUnObjXY(battle, un, mine.X, mine.Y);
        }
        else if (un.TaskUntilTick < 0)
        {
            startWork(battle, un, un.UnType.DemineTime);
            battle.CommandAdd.addCommandUnitSweep(un);
        }
        else
        {
            clearMineDetected(battle, un);
            removeMine(battle, mine);
            if (mine.Shown)
            {
                battle.CommandAdd.addCommandMineRemove(mine, true);
            }
        }
    }

    /// <summary>
    /// Called only for a unit in its special state with energy for the charge. The building goes
    /// from marked to in progress to ready, and then waits in ImplosionReady of the side.
    /// </summary>
    private static void implode(Battle battle, Unit un)
    {
        Building bu = un.ImplosionCurr;
        // No building is chosen yet, or the last one is done: take the next from the sets, or go
        // idle when there are none.
        if (bu == null)
        {
            if (hasImplosionSets(un))
            {
                tryToImplode(battle, un);
            }
            else
            {
                setUnTask(battle, un, Unit.TASK_WAIT);
            }
        }
        else if (!isWithinReach(un))
        {
            Offset cell = CheckAndCalc.nearestCell(bu, un.X, un.Y);
            setUnObjXY(battle, un, cell.X, cell.Y);
        }
        else if (un.TaskUntilTick < 0)
        {
            startWork(battle, un, ImplosionTime);
            bu.ImplosionStage = Building.IMPLOSION_PROGRESS;
        }
        else
        {
            bu.ImplosionStage = Building.IMPLOSION_READY;
            bu.ImplosionUn = null;
            un.Side.ImplosionReady.Add(bu);
            removeImplosionFromSet(battle, un.Side, un.ImplosionSetCurr, bu);
            // With both references and the timer cleared, the next thought starts over with
            // another building.
            un.ImplosionCurr = null;
            un.ImplosionSetCurr = null;
            un.TaskUntilTick = -1;
        }
    }

    /// <summary>
    /// Points are in hundredths of a cell. The position wraps around: with three points, 2 is
    /// followed by 0, and a single point follows itself.
    /// </summary>
    private static void patrol(Battle battle, Unit un)
    {
        List<Coordinate> points = un.Patrol.Points;
        Coordinate point = points[un.PatrolPos];
        if (isNear(battle, un, cellOf(point.X), cellOf(point.Y)))
        {
            un.PatrolPos = (sbyte)((un.PatrolPos + 1) % points.Count);
            point = points[un.PatrolPos];
        }

        setUnObjXY(battle, un, cellOf(point.X), cellOf(point.Y));
    }

    private static void returnToPost(Battle battle, Unit un)
    {
        Coordinate post = un.Patrol.Points[0];
        int x = cellOf(post.X);
        int y = cellOf(post.Y);
        // Setting the objective also recalculates distance and reach, so it is left alone when the
        // post is already the objective.
        if (x != un.ObjX || y != un.ObjY)
        {
            setUnObjXY(battle, un, x, y);
        }
    }

    /// <summary>Stays with a group: next to its middle, in which stragglers of a larger group don't count.</summary>
    private static void follow(Battle battle, Unit un)
    {
        int count = 0;
        int sumX = 0;
        int sumY = 0;
        // Start values outside the expected cells, so that the first living leader replaces all
        // four.
        int minX = 999;
        int minY = 999;
        int maxX = -1;
        int maxY = -1;
        foreach (Unit leader in un.UnitsToFollow)
        {
            if (leader.Life < 1)
            {
                continue;
            }

            count++;
            sumX += leader.X;
            sumY += leader.Y;
            minX = Math.Min(minX, leader.X);
            minY = Math.Min(minY, leader.Y);
            maxX = Math.Max(maxX, leader.X);
            maxY = Math.Max(maxY, leader.Y);
        }

        // With no living leader the group is forgotten, and later thoughts go on to the branches
        // after following.
        if (count == 0)
        {
            un.UnitsToFollow = null;
            return;
        }

        // Example: leaders at X 10, 11, 12 and 40 have the sum 73; without 10 and 40 it is 23, and
        // 23 / 2 puts the middle at 11.
        if (count >= Crowd)
        {
            count -= 2;
            sumX -= minX + maxX;
            sumY -= minY + maxY;
        }

        int x = sumX / count;
        int y = sumY / count;
        // The unit goes no further than needed: with the middle at 11, one at X 20 heads for 12,
        // while one at 10 keeps its column.
        setUnObjXY(
            battle, un, CheckAndCalc.putInConstraints(un.X, x - 1, x + 1), CheckAndCalc.putInConstraints(un.Y, y - 1, y + 1));
    }
}
