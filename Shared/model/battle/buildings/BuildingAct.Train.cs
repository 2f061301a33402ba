/*
 * Takes an order from a building's queue to units on the map. startUnitTrain picks an order and
 * puts it in CurrTrain, train counts TickTrain up to the duration, and completeTraining hands the
 * batch to CurrMoveOut, from which processUnitMoveOut releases one unit per TrainDelay. countIn
 * changes UnCount and Cp of the side when training starts, so a cancellation has to take off just
 * what hasn't come out yet. A plane's airport slot travels along, from SlotForTrain to
 * SlotForMoveOut to the plane itself.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A building trains one kind of unit at a time and lets one batch out at a time. From the start of their training on
/// units count against the limits of their side.
/// </remarks>
public static partial class BuildingAct
{
    /// <summary>
    /// Compared for equality with TickTrain, so the exit is cleared once in a training; one that
    /// lasts fewer than 50 ticks ends without it.
    /// </summary>
    private const int DispersalTick = 50;

    /// <summary>One tick of training in a building that is powered and finished.</summary>
    public static void processUnitTrain(Battle battle, Building bu)
    {
        if (bu.CurrTrain != null)
        {
            train(battle, bu);
        }
        else if (bu.Queue.Count > 0)
        {
            // The order chosen here gets its first tick of training at the next call, as
            // startTraining leaves TickTrain at 0.
            startUnitTrain(battle, bu, bu.Queue, true);
        }
    }

    /// <summary>Starts the first training of the queue for which the side has room.</summary>
    /// <param name="freeSlot">False passes over planes, which need a place at an airport.</param>
    public static void startUnitTrain(Battle battle, Building bu, List<QueueElement> queue, bool freeSlot)
    {
        BattleSide side = bu.Side;
        bool computer = side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN;
        // A computer side only needs one point left for the base, whatever the unit costs. Other
        // sides must fit the whole batch, which is tested for each order below.
        bool full = computer ? commandPointsOfBase(side, bu.Base) < 1 : side.Cp >= side.HQUnitsTotal;
        if (full || side.UnCount >= BattleSide.UNIT_MAX)
        {
            return;
        }

        foreach (QueueElement element in queue)
        {
            UnitType type = element.UnType;
            // With 95 of 100 points used, a batch of 3 units at 2 points each would reach 101 and
            // is passed over, but a cheaper order behind it can still start.
            bool hasRoom = computer || side.Cp + type.Create_count * type.Cp <= side.HQUnitsTotal;
            // reserveSlot changes the building when it succeeds, so it has to stay the last
            // condition.
            if (hasRoom && (!UnitAct.isPlane(type) || (freeSlot && reserveSlot(battle, bu, type))))
            {
                startTraining(battle, bu, queue, element);
                // Leaving the loop here is also necessary because startTraining may have removed
                // the element from the list being enumerated.
                return;
            }
        }
    }

    /// <summary>One tick of the batch that leaves; a finished missile stays in its silo.</summary>
    public static void processUnitMoveOut(Battle battle, Building bu)
    {
        UnitType type = bu.CurrMoveOut;
        if (type == null)
        {
            return;
        }

        int delay = bu.BuType.TrainDelay;
        bu.TickMoveOut++;
        // The first unit of a batch had its dispersal during training, if any. With 3 units and a
        // delay of 20, units leave at ticks 20, 40 and 60, and dispersal starts at 30 and 50.
        if (bu.CurrMoveOutCount < type.Create_count && bu.TickMoveOut == delay / 2)
        {
            startDispersal(battle, bu);
        }

        if (bu.TickMoveOut < delay)
        {
            return;
        }

        if (type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
        {
            // No unit is created and nothing is taken off the counts, so a stored missile goes on
            // using the side's limits.
            bu.Side.Missiles.Add(bu);
            bu.NuclearMissile = type;
        }
        else
        {
            letOut(battle, bu, type);
        }

        // Runs for the last unit only, so a batch of three raises StatUnitsTrained by 1, and a
        // batch cancelled halfway by nothing.
        if (bu.CurrMoveOutCount == 1)
        {
            UnitAct.countUnit(battle, bu.Side, GAICommandCounter.COUNTER_UN_TRAIN, type);
            bu.Side.StatUnitsTrained++;
        }

        bu.CurrMoveOutCount--;
        if (bu.CurrMoveOutCount < 1)
        {
            bu.CurrMoveOut = null;
        }
        else
        {
            bu.TickMoveOut = 0;
        }
    }

    /// <summary>Cancels the training under way and gives back what it has reserved.</summary>
    public static void clearUnitTrain(Battle battle, Building bu, bool backToQueue)
    {
        // CurrTrain must be set. It is kept in a local because it is cleared before the order goes
        // back to the queue.
        UnitType type = bu.CurrTrain;
        countIn(battle, bu.Side, type, -type.Create_count);
        bu.CurrTrain = null;
        AirportSlot slot = bu.SlotForTrain;
        if (slot != null)
        {
            slot.Barracks = null;
            bu.SlotForTrain = null;
            releaseSlot(battle, slot);
        }

        if (backToQueue)
        {
            // One order goes back, as startTraining took one, however many units the batch has.
            addToQueue(battle, bu, bu.Queue, type, 1, true);
        }

        releaseExit(battle, bu);
    }

    /// <summary>Cancels what is left of the batch that leaves.</summary>
    public static void clearUnitMoveOut(Battle battle, Building bu)
    {
        // Units that are already out stay counted: with one of three gone, this takes off two.
        // CurrMoveOut must be set.
        countIn(battle, bu.Side, bu.CurrMoveOut, -bu.CurrMoveOutCount);
        bu.CurrMoveOut = null;
        AirportSlot slot = bu.SlotForMoveOut;
        if (slot != null)
        {
            slot.BarracksMoveOut = null;
            bu.SlotForMoveOut = null;
            releaseSlot(battle, slot);
        }

        releaseExit(battle, bu);
    }

    /// <summary>
    /// A side without budgets per base, or with none for this base, falls back on its overall
    /// limit.
    /// </summary>
    private static int commandPointsOfBase(BattleSide side, int baseNo) =>
        side.CpBase != null && baseNo < side.CpBase.Length ? side.CpBase[baseNo] : side.HQUnitsTotal;

    /// <summary>Units count for a side from the start of their training, so they change sides with their building.</summary>
    internal static void passProduction(Battle battle, Building bu, BattleSide from, BattleSide to)
    {
        // A batch in training moves as a whole, a leaving one only with the units still inside.
        if (bu.CurrTrain != null)
        {
            countIn(battle, from, bu.CurrTrain, -bu.CurrTrain.Create_count);
            countIn(battle, to, bu.CurrTrain, bu.CurrTrain.Create_count);
        }

        if (bu.CurrMoveOut != null)
        {
            countIn(battle, from, bu.CurrMoveOut, -bu.CurrMoveOutCount);
            countIn(battle, to, bu.CurrMoveOut, bu.CurrMoveOutCount);
        }

        if (bu.NuclearMissile != null)
        {
            passMissile(battle, bu, from, to);
        }

        passReservations(battle, bu);
    }

    /// <summary>Counts units against the limits of their side; a negative number takes those off that will not come.</summary>
    private static void countIn(Battle battle, BattleSide side, UnitType type, int change)
    {
        // UnCount goes by units and Cp by their cost: a change of -2 at 3 points each lowers them
        // by 2 and 6. Limits aren't checked here, and the view is told the new totals.
        side.UnCount += change;
        side.Cp += change * type.Cp;
        battle.CommandAdd.addCommandSideUnits(side, side.Cp, side.HQUnitsTotal);
    }

    private static void train(Battle battle, Building bu)
    {
        UnitType type = bu.CurrTrain;
        // Works in tenths with the remainder dropped: a TimeTrain of 105 at a haste of 5 would
        // give 52 ticks.
        int duration = type.TimeTrain * Battle.UNIT_TRAIN_HASTE / 10;
        bu.TickTrain++;
        battle.CommandAdd.addCommandBuildingTrainProgress(bu, Battle.progress(bu.TickTrain, duration));
        if (bu.TickTrain == DispersalTick && !UnitAct.isPlane(type)
            && bu.BuType.Type is not (BuildingType.BU_TYPE_NUCLEAR_SILO or BuildingType.BU_TYPE_SHIPYARD))
        {
            startDispersal(battle, bu);
        }

        if (bu.TickTrain >= duration)
        {
            completeTraining(battle, bu, type);
        }
    }

    /// <summary>
    /// Hands the batch over without touching the counts, which have included it since
    /// startTraining. Clearing CurrTrain lets processUnitTrain turn to the queue at its next call.
    /// </summary>
    private static void completeTraining(Battle battle, Building bu, UnitType type)
    {
        bu.CurrMoveOut = type;
        bu.CurrMoveOutCount = type.Create_count;
        bu.TickMoveOut = 0;
        if (type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
        {
            battle.CommandAdd.addCommandBuildingNuclearMissileReady(bu, true);
            if (bu.Side == battle.OwnSide)
            {
                battle.CommandAdd.addCommandNuclearCounter(bu, true);
            }
        }

        battle.CommandAdd.addCommandBuildingUnitTrained(bu, type);
        bu.CurrTrain = null;
        if (bu.SlotForTrain != null)
        {
            bu.SlotForTrain.BarracksMoveOut = bu;
            bu.SlotForTrain.Barracks = null;
        }

        // Assigned even when there is no slot, so that a batch never inherits one from an earlier
        // batch.
        bu.SlotForMoveOut = bu.SlotForTrain;
        bu.SlotForTrain = null;
    }

    /// <summary>The airport looks at what the building trains, so that comes first.</summary>
    private static bool reserveSlot(Battle battle, Building bu, UnitType type)
    {
        UnitType before = bu.CurrTrain;
        bu.CurrTrain = type;
        bu.SlotForTrain = findAirportSlot(battle, bu, true, null, type.Type);
        if (bu.SlotForTrain != null)
        {
            return true;
        }

        // Without this, processUnitTrain would take the refused plane for a training under way.
        bu.CurrTrain = before;
        return false;
    }

    private static void startTraining(Battle battle, Building bu, List<QueueElement> queue, QueueElement element)
    {
        UnitType type = element.UnType;
        // An order for 3 drops to 2, and the last one leaves the queue, so no order with a count
        // of 0 stays behind.
        if (element.Count > 1)
        {
            element.Count--;
        }
        else
        {
            queue.Remove(element);
        }

        bu.CurrTrain = type;
        bu.TickTrain = 0;
        countIn(battle, bu.Side, type, type.Create_count);
        battle.CommandAdd.addCommandBuildingStartTrain(bu, type);
    }

    private static void letOut(Battle battle, Building bu, UnitType type)
    {
        bool clear = verifyExit(battle, bu);
        // A blocked exit puts the unit straight onto Exit2, without the step out of the building.
        Coordinate at = clear ? bu.Exit1 : bu.Exit2;
        bool stepsOut = clear && !isAirFactory(bu);
        Unit un = UnitAct.createUnit(battle, bu, bu.Side, type, at.X, at.Y, false, bu.Base, stepsOut, -1, null);
        if (un == null)
        {
            // There is no place for it on the whole map.
            countIn(battle, bu.Side, type, -1);
        }
        else if (UnitAct.isPlane(type))
        {
            giveSlot(bu, un);
        }
        else if (bu.RallyX != bu.Exit2.X || bu.RallyY != bu.Exit2.Y)
        {
            un.DestX = bu.RallyX;
            un.DestY = bu.RallyY;
            sendTo(battle, un, bu.RallyX, bu.RallyY);
        }
    }

    private static void giveSlot(Building bu, Unit plane)
    {
        AirportSlot slot = bu.SlotForMoveOut;
        plane.AirportSlot = slot;
        plane.Airport = slot?.Bu;
        bu.SlotForMoveOut = null;
        // The slot serves one plane. A second one of the same batch finds SlotForMoveOut empty and
        // ends up here.
        if (slot == null)
        {
            plane.FlightMap.FlightMode = flight.FlightMap.FLIGHT_MODE_AWAY;
            return;
        }

        slot.BarracksMoveOut = null;
        slot.Un = plane;
    }

    private static void sendTo(Battle battle, Unit un, int x, int y)
    {
        UnitAct.setUnObjXY(battle, un, x, y);
        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, x, y);
        }
    }
}
