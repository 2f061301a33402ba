/*
 * Takes a unit through its orders to lay mines. tryToLayMine picks a mine from the unit's sets,
 * has checkMineLaying verify the cell, then claims the mine and sends the unit there. A mine that
 * can't be laid is paid back; one that its layer drops is free for another. A claim is held on
 * both sides, in un.MineLayingCurr and lay.Un, and a set is listed by its units and by the side,
 * so one that ends must leave both.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Where the search starts: a mine at this distance or beyond is never chosen.
    /// </summary>
    private const int FarthestMine = 999999;

    /// <summary>A layer goes for the nearest mine of its sets that nobody lays and whose cell seems free.</summary>
    public static void tryToLayMine(Battle battle, Unit un)
    {
        MineLaying nearest = null;
        MineLayingSet nearestSet = null;
        int least = FarthestMine;
        foreach (MineLayingSet set in un.MineLayingSets)
        {
            foreach (MineLaying lay in set.Mines)
            {
                int distance = CheckAndCalc.calcDistance(battle, (un.X - lay.X) * 100, (un.Y - lay.Y) * 100);
                // A strict comparison, so of two mines equally far the first in the sets wins.
                if (lay.Un == null && distance < least && seemsFree(battle, un, lay))
                {
                    nearest = lay;
                    nearestSet = set;
                    least = distance;
                }
            }
        }

        if (nearest == null)
        {
            return;
        }

        un.MineLayingCurr = nearest;
        un.MineLayingSetCurr = nearestSet;
        // The check reads MineLayingCurr, so that is set first, and on failure it clears it again.
        // It must stay outside the loops above, because giving a mine up can remove a set from
        // un.MineLayingSets.
        if (checkMineLaying(battle, un))
        {
            setUnTask(battle, un, Unit.TASK_MINE_LAYING);
            PathAct.cleanPath(battle, un, -1);
            // From here on other layers pass this mine over.
            nearest.Un = un;
            setUnObjXY(battle, un, nearest.X, nearest.Y);
            // -1 says that the setting hasn't begun; clearMineLayingCurr relies on that.
            un.TaskUntilTick = -1;
        }
    }

    /// <summary>
    /// Whether the layer's mine can still be laid. One that never can is paid back; for one on whose cell another
    /// unit stands there may come a later attempt.
    /// </summary>
    public static bool checkMineLaying(Battle battle, Unit un)
    {
        MineLaying lay = un.MineLayingCurr;
        BattleCell cell = battle.Map.Cells[lay.Y][lay.X];
        if (isBuiltOver(un, cell.Dynamic) || isMinedAlready(un, cell.Mine, lay))
        {
            giveMineUp(battle, un, lay);
            return false;
        }

        // A unit on the move is no obstacle. For a standing one the mine keeps its place in the
        // set without a layer, so tryToLayMine can pick it again, and no gold is paid.
        if (cell.Dynamic is Unit other && other != un && !CheckAndCalc.checkUnitMoving(other))
        {
            clearMineLayingCurr(battle, un);
            halt(battle, un);
            return false;
        }

        return true;
    }

    /// <summary>The layer drops its mine. One that it was just setting is lost.</summary>
    public static void clearMineLayingCurr(Battle battle, Unit un)
    {
        MineLaying lay = un.MineLayingCurr;
        if (lay == null)
        {
            return;
        }

        // Only a layer on the very cell with a running TaskUntilTick has begun to set the mine.
        if (isOwnAlliance(battle, un.Side.Alliance) && un.X == lay.X && un.Y == lay.Y && un.TaskUntilTick >= 0)
        {
            battle.CommandAdd.addCommandMineRemove(lay.Mine, false);
        }

        lay.Un = null;
        un.MineLayingCurr = null;
    }

    /// <summary>The unit leaves all its sets. Those without a layer are paid back.</summary>
    public static void clearMineLayingTask(Battle battle, Unit un)
    {
        setUnTask(battle, un, Unit.TASK_WAIT);
        // This has to come before TaskUntilTick becomes -1, which would hide that a mine was being
        // set.
        clearMineLayingCurr(battle, un);
        un.MineLayingSetCurr = null;
        un.TaskUntilTick = -1;
        foreach (MineLayingSet set in un.MineLayingSets)
        {
            // Only the set's own list changes in this loop; un.MineLayingSets is being walked and
            // is emptied afterwards.
            set.Units.Remove(un);
            if (set.Units.Count == 0)
            {
                un.Side.MineLayingSets.Remove(set);
                removeMinesFromLayingSet(battle, un.Side, set);
            }
        }

        un.MineLayingSets.Clear();
        setUnTaskVisual(battle, un, UnitTaskType.NONE);
    }

    /// <summary>Whether the unit has mines to lay.</summary>
    public static bool isMineLayingSetsFull(Battle battle, Unit un) => un.MineLayingSets is { Count: > 0 };

    /// <summary>Takes a mine out of its set. The last one ends the set for all its layers.</summary>
    public static void removeMineLayingFromSet(Battle battle, BattleSide side, MineLayingSet set, MineLaying lay)
    {
        if (set == null)
        {
            return;
        }

        set.Mines.Remove(lay);
        if (set.Mines.Count > 0)
        {
            return;
        }

        foreach (Unit un in set.Units)
        {
            un.MineLayingSets.Remove(set);
            // A unit still at TASK_MINE_LAYING keeps its visual task even when this was its last
            // set.
            if (un.Task != Unit.TASK_MINE_LAYING && un.MineLayingSets.Count == 0)
            {
                setUnTaskVisual(battle, un, UnitTaskType.NONE);
            }
        }

        side.MineLayingSets.Remove(set);
    }

    /// <summary>Pays back all mines left in a set.</summary>
    public static void removeMinesFromLayingSet(Battle battle, BattleSide side, MineLayingSet set)
    {
        bool shown = isOwnAlliance(battle, side.Alliance) || battle.CommandAdd.GlobalVisible;
        // The list isn't emptied here, so the caller takes the set off the side first; a second
        // call would pay again.
        foreach (MineLaying lay in set.Mines)
        {
            SideAct.grantGold(battle, side, lay.Type.Price, false);
            if (shown)
            {
                battle.CommandAdd.addCommandMineRemove(lay.Mine, false);
            }
        }
    }

    internal static bool isMineLayer(Unit un) =>
        BattleAct.compareTypeId(un.UnType.Id, UnitType.UNIT_ID_ARMADILLO, false)
        || BattleAct.compareTypeId(un.UnType.Id, UnitType.UNIT_ID_CAYMAN, false);

    private static bool seemsFree(Battle battle, Unit un, MineLaying lay)
    {
        Dynamic occupant = battle.Map.Cells[lay.Y][lay.X].Dynamic;
        // An occupant on a cell that the alliance doesn't see now is ignored, so a mine may be
        // chosen that checkMineLaying then refuses.
        return occupant == null || occupant == un || !FogAct.isSet(battle.Alliances[un.Alliance].Fog, lay.X, lay.Y);
    }

    private static bool isBuiltOver(Unit un, Dynamic occupant) =>
        occupant is IBuilding building && building.Visible[un.Alliance] > 0;

    /// <summary>
    /// Only a mine of the layer's own alliance and of a matching type counts; an enemy mine there
    /// doesn't end the order.
    /// </summary>
    private static bool isMinedAlready(Unit un, Mine m, MineLaying lay) =>
        m != null && m.Side.Alliance == un.Alliance && BattleAct.compareTypeId(m.Type.Id, lay.Type.Id, false);

    private static void giveMineUp(Battle battle, Unit un, MineLaying lay)
    {
        SideAct.grantGold(battle, un.Side, lay.Type.Price, false);
        // The set must be passed on before MineLayingSetCurr is cleared, or the mine would stay in
        // it.
        removeMineLayingFromSet(battle, un.Side, un.MineLayingSetCurr, lay);
        un.MineLayingSetCurr = null;
        un.MineLayingCurr = null;
        halt(battle, un);
        if (isOwnAlliance(battle, un.Alliance))
        {
            battle.CommandAdd.addCommandMineRemove(lay.Mine, false);
        }
    }
}
