namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>Adds units to a training queue, to those of their kind if there are any.</summary>
    public static void addToQueue(
        Battle battle, Building bu, List<QueueElement> queue, UnitType unType, int count, bool atBeginning)
    {
        if (unType.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
        {
            bu.SiloOccupied = true;
            battle.CommandAdd.addCommandBuildingTrainDisable(bu, true);
        }

        QueueElement queued = find(queue, unType);
        if (queued != null)
        {
            queued.Count += count;
            return;
        }

        queue.Insert(atBeginning || unType == bu.CurrTrain ? 0 : queue.Count, new QueueElement(count, unType));
    }

    /// <summary>Takes units from the queue, or cancels the training of the kind. Returns how many won't come.</summary>
    public static int removeFromQueue(Battle battle, Building bu, List<QueueElement> queue, UnitType unType, int count)
    {
        QueueElement queued = find(queue, unType);
        if (queued == null)
        {
            if (bu.CurrTrain != unType)
            {
                return 0;
            }

            clearUnitTrain(battle, bu, false);
            return 1;
        }

        if (count < queued.Count)
        {
            queued.Count -= count;
            return count;
        }

        queue.Remove(queued);
        return queued.Count;
    }

    /// <summary>Calls off the units that nobody has begun to train; the side gets its money back.</summary>
    internal static void callOffQueue(Battle battle, Building bu)
    {
        foreach (QueueElement element in bu.Queue)
        {
            bu.Side.calcGold(battle, bu.Side.Gold + element.Count * element.UnType.Price);
            for (int i = 0; i < element.Count; i++)
            {
                noteCancelled(battle, bu, element.UnType);
            }
        }

        bu.Queue.Clear();
    }

    internal static void noteCancelled(Battle battle, Building bu, UnitType unType)
    {
        if (unType.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
        {
            bu.SiloOccupied = false;
            battle.CommandAdd.addCommandBuildingTrainDisable(bu, false);
        }

        battle.CommandAdd.addCommandBuildingRemoveFromTrainQueue(bu, unType);
    }

    public static bool canBarracksProduceUnit(Building bu, UnitType unType)
    {
        List<UnitType> trained = bu.BuType.Levels[bu.Upg].Barracks;
        if (bu.State == Building.STATE_BUILDING || trained == null)
        {
            return false;
        }

        // A building that has changed sides still has the types of its first one.
        foreach (UnitType type in trained)
        {
            if (BattleAct.compareTypeId(type.Id, unType.Id, false))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>How many ticks pass before a unit of the kind that is ordered now would be begun.</summary>
    public static int calcBarracksTrainTime(Building bu, UnitType unType)
    {
        int ticks = 0;
        foreach (QueueElement element in bu.Queue)
        {
            ticks += element.UnType.TimeTrain * element.Count;
        }

        if (bu.CurrTrain != null)
        {
            ticks += bu.CurrTrain.TimeTrain - bu.TickTrain;
        }

        if (bu.State == Building.STATE_UPGRADE)
        {
            ticks += bu.BuType.Levels[bu.Upg + 1].TimeConstr - bu.TickConstr;
        }

        return bu.Energy == 0 ? ticks + unType.TimeTrain : ticks;
    }

    /// <summary>The building that would train the unit first; absent when none can.</summary>
    public static Building findBarracksToBuy(Battle battle, BattleSide side, UnitType unType)
    {
        Building best = null;
        int least = int.MaxValue;
        foreach (Building bu in side.Barracks)
        {
            if (!canBarracksProduceUnit(bu, unType))
            {
                continue;
            }

            int ticks = calcBarracksTrainTime(bu, unType);
            if (best == null || ticks < least)
            {
                best = bu;
                least = ticks;
            }
        }

        return best;
    }

    /// <summary>The building where a unit of the kind would come last, if possible one that hasn't begun it.</summary>
    public static Building findBarracksToCancel(Battle battle, BattleSide side, UnitType unType)
    {
        Building best = null;
        bool bestQueued = false;
        int most = 0;
        foreach (Building bu in side.Barracks)
        {
            bool queued = isQueued(bu.Queue, unType);
            if (!canBarracksProduceUnit(bu, unType) || (!queued && bu.CurrTrain?.Id != unType.Id))
            {
                continue;
            }

            int ticks = calcBarracksTrainTime(bu, unType);
            if (best == null || (queued && !bestQueued) || ticks > most)
            {
                best = bu;
                bestQueued = queued;
                most = ticks;
            }
        }

        return best;
    }

    private static QueueElement find(List<QueueElement> queue, UnitType unType)
    {
        foreach (QueueElement element in queue)
        {
            if (element.UnType == unType)
            {
                return element;
            }
        }

        return null;
    }

    private static bool isQueued(List<QueueElement> queue, UnitType unType)
    {
        foreach (QueueElement element in queue)
        {
            if (element.UnType.Id == unType.Id)
            {
                return true;
            }
        }

        return false;
    }
}
