/*
 * Moves units into and out of transports by way of tasks. setUnitsLoading sends suitable units
 * near a transport towards it, and each remembers its carrier. Later loadUnits picks up those that
 * have come close enough, and loadUnit turns each into a TransferInfo in the transport's
 * TransferList. unloadUnits takes the records out again from the front, one per call, and makes a
 * new unit from each. RemainCapacity and the side's Cp change along with the list, so loading and
 * unloading must stay mirror images of each other.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Sends a unit to be loaded. One already on its way to a transport keeps to that.</summary>
    public static void setLoadingTask(Battle battle, Unit un, Unit carrier, short x, short y)
    {
        // This also refuses a different carrier, so the loading task has to end before a unit can
        // be assigned anew.
        if (un.Task == Unit.TASK_LOADING)
        {
            return;
        }

        // loadUnits compares this reference with itself, so a unit that arrives beside another
        // transport isn't taken in by that one.
        un.Carrier = carrier;
        sendToWork(battle, un, x, y, Unit.TASK_LOADING, UnitTaskType.LOADING);
    }

    public static void clearLoadingTask(Battle battle, Unit un)
    {
        un.Carrier = null;
        endTask(battle, un);
    }

    public static void setTransportLoadTask(Battle battle, Unit un) =>
        beginTask(battle, un, Unit.TASK_TRANSPORT_LOAD, UnitTaskType.TRANSPORT_LOAD);

    public static void setTransportUnLoadTask(Battle battle, Unit un) =>
        beginTask(battle, un, Unit.TASK_TRANSPORT_UNLOAD, UnitTaskType.TRANSPORT_UNLOAD);

    public static void clearTransportLoadTask(Battle battle, Unit un) => endTask(battle, un);

    public static void clearTransportUnLoadTask(Battle battle, Unit un) => endTask(battle, un);

    /// <summary>Calls all units of the side around the transport that can be carried.</summary>
    public static void setUnitsLoading(Battle battle, Unit transporter)
    {
        int radius = transporter.UnType.Transport_radius;
        foreach (Unit un in UnitsAround.own(battle, transporter.Alliance, transporter.X, transporter.Y, radius))
        {
            // The search goes by alliance, so units of allied sides turn up too and are dropped
            // here.
            if (un.Side == transporter.Side && un.Life > 0
                && (un.stateType().Spec & UnitStateSpecType.SPEC_LOADED) != 0
                && isWithinReach(battle, transporter, un, radius))
            {
                setLoadingTask(battle, un, transporter, transporter.X, transporter.Y);
            }
        }
    }

    /// <summary>Takes in all units that have come for it and fit.</summary>
    public static void loadUnits(Battle battle, Unit transporter)
    {
        // Loading a psionic sends its captives home, which changes the buckets.
        List<Unit> waiting = battle.ScratchUnits;
        // Boarding is measured with LoadRadius, while the call in setUnitsLoading uses
        // Transport_radius.
        int radius = transporter.UnType.LoadRadius;
        foreach (Unit un in UnitsAround.own(battle, transporter.Alliance, transporter.X, transporter.Y, radius))
        {
            if (un.Life > 0 && un.Task == Unit.TASK_LOADING && un.Carrier == transporter
                && isWithinReach(battle, transporter, un, radius))
            {
                waiting.Add(un);
            }
        }

        // A refusal doesn't end the loop, as a lighter unit may still fit. With capacity 3 and
        // weights 2, 2 and 1, the first leaves 1, the second is refused and the third leaves 0.
        foreach (Unit un in waiting)
        {
            loadUnit(battle, transporter, un);
        }

        // The list is shared scratch space of the battle, and whatever stayed in it would be
        // loaded by the next call.
        waiting.Clear();
        // With capacity left the task goes on, so units that arrive later can still board.
        if (transporter.RemainCapacity < 1)
        {
            clearTransportLoadTask(battle, transporter);
        }
    }

    /// <summary>Takes one unit in if it fits. It leaves the battlefield and only its type and life are kept.</summary>
    public static bool loadUnit(Battle battle, Unit transporter, Unit un)
    {
        int weight = un.UnType.Weight;
        // A weight below 1 marks a type that can't be carried.
        if (weight < 1 || transporter.RemainCapacity < weight)
        {
            return false;
        }

        transporter.RemainCapacity -= weight;
        // The life is noted before the unit is sent dying; unloadFirst gives it to the unit
        // created later.
        transporter.TransferList.Add(new TransferInfo { UnitType = un.UnType, Life = un.Life });
        // unloadFirst subtracts the same Cp again, so a full trip adds nothing to the side's
        // count.
        transporter.Side.Cp += un.UnType.Cp;
        startUnitDying(battle, un, WeaponType.SHELL_CATEGORY_EVACUATE, null, null);
        battle.CommandAdd.addCommandTransportUpdate(transporter);
        return true;
    }

    /// <summary>Lets the unit out that was loaded first. One for which there is no room is lost.</summary>
    public static void unloadUnits(Battle battle, Unit transporter)
    {
        if ((transporter.stateType().Spec & UnitStateSpecType.SPEC_UNLOAD) == 0)
        {
            return;
        }

        if (transporter.TransferList.Count > 0)
        {
            unloadFirst(battle, transporter);
        }

        // Checked after unloading, so the call that lets out the last unit also ends the task, as
        // does a call on an empty transport.
        if (transporter.TransferList.Count == 0)
        {
            clearTransportUnLoadTask(battle, transporter);
        }
    }

    private static void unloadFirst(Battle battle, Unit transporter)
    {
        TransferInfo carried = transporter.TransferList[0];
        BattleSide side = transporter.Side;
        side.Cp -= carried.UnitType.Cp;
        Unit un = createUnit(
            battle, null, side, carried.UnitType, transporter.X, transporter.Y, true, 0, false, -1, null);
        if (un != null)
        {
            un.Life = carried.Life;
        }

        // Record and weight go even if createUnit gave null, so a blocked exit doesn't hold up the
        // units behind.
        transporter.TransferList.RemoveAt(0);
        transporter.RemainCapacity += carried.UnitType.Weight;
        battle.CommandAdd.addCommandTransportUpdate(transporter);
    }

    private static void beginTask(Battle battle, Unit un, sbyte task, sbyte visual)
    {
        // Repeating an order leaves the running task as it is, without another removal from the
        // attack.
        if (un.Task == task)
        {
            return;
        }

        setUnTask(battle, un, task);
        removeUnitFromAttack(battle, un);
        setUnTaskVisual(battle, un, visual);
    }

    /// <summary>
    /// Visual positions count 100 to a cell, and the 50 adds half a cell of tolerance. With radius
    /// 2 the limit is 250: a unit at XVisual 740 in line with a transport at X 5 is 240 away and
    /// within reach.
    /// </summary>
    private static bool isWithinReach(Battle battle, Unit transporter, Unit un, int radius) =>
        CheckAndCalc.calcDistance(battle, un.XVisual - transporter.X * 100, un.YVisual - transporter.Y * 100) <= radius * 100 + 50;
}
