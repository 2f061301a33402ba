/*
 * Cross-checks what stands on a cell against the reservations in that cell's CellSched.
 * validateCellSched walks the map and hands each cell, and with FeaturesForPathfinding its
 * Crosscell too, to validate, which looks both ways: from reservation to occupant, then from
 * occupant and skirts to reservation. Between the two it compares the reservations with each
 * other. Contradictions end in reportSched, which logs them and sets PathSchedErrorWritten on the
 * battle; the cells and reservations are only read.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    private const int OpenEnd = -1;

    /// <summary>
    /// For diagnosis: logs every cell whose occupants and reservations contradict each other. It changes no result.
    /// </summary>
    public static void validateCellSched(Battle battle)
    {
        for (int x = 0; x < battle.Map.MapW; x++)
        {
            for (int y = 0; y < battle.Map.MapH; y++)
            {
                BattleCell cell = battle.Map.Cells[y][x];
                // The text starts inside a bracket because the messages open it themselves with
                // "cell (". The /0 or /1 after it tells the cell from its Crosscell.
                validate(battle, cell, $"{x}, {y})/0 on tick {battle.GlobalTick}");
                if (battle.FeaturesForPathfinding)
                {
                    validate(battle, cell.Crosscell, $"{x}, {y})/1 on tick {battle.GlobalTick}");
                }
            }
        }
    }

    private static void validate(Battle battle, BattleCellBasic cell, string place)
    {
        BattleCrosscell ring = cell.CellSched;
        if (ring != null)
        {
            // The reservations form a ring: SchedFrom is the first, SchedTo the slot after the
            // last, and equal values mean an empty ring. With SchedCount 8, SchedFrom 6 and
            // SchedTo 1, the slots visited are 6, 7 and 0.
            for (int i = ring.SchedFrom; i != ring.SchedTo; i = (i + 1) % ring.SchedCount)
            {
                validateEntry(battle, cell, ring, i, place);
            }

            for (int i = ring.SchedFrom; i != ring.SchedTo; i = (i + 1) % ring.SchedCount)
            {
                validateOverlaps(battle, ring, i, place);
            }
        }

        Dynamic occupant = cell.Dynamic;
        // An empty cell gives a null category, which matches none of the three, so isReserved is
        // never asked about null. Without a ring, an occupant of these categories is reported,
        // since nothing can reserve it.
        if (occupant?.DynCategory is DYNAMIC_CATEGORY_UNIT or DYNAMIC_CATEGORY_DUMMY or DYNAMIC_CATEGORY_SKIRT
            && !isReserved(battle, ring, occupant))
        {
            reportSched(
                battle, $"cell dynamic id={occupant.Id}, category={occupant.DynCategory} not found in sched for cell ({place}");
        }

        if (cell.Skirts == null)
        {
            return;
        }

        foreach (Dynamic skirt in cell.Skirts)
        {
            if (!isReserved(battle, ring, skirt))
            {
                reportSched(battle, $"skirt id={skirt.Id} not found in sched for cell ({place}");
            }
        }
    }

    private static void validateEntry(Battle battle, BattleCellBasic cell, BattleCrosscell ring, int i, string place)
    {
        // A reservation that starts on this very tick is let off, as its holder need not be on the
        // cell yet. One from 10 till 20 is therefore checked on ticks 11 to 20. Skirts are looked
        // up in their own list, as a cell can hold several beside its one Dynamic.
        if (ring.SchedTickFrom[i] == battle.GlobalTick || !isCurrent(battle, ring, i))
        {
            return;
        }

        Dynamic holder = ring.SchedUnit[i];
        bool present = holder.DynCategory == DYNAMIC_CATEGORY_SKIRT
            ? cell.Skirts != null && cell.Skirts.Contains(holder)
            : cell.Dynamic != null && cell.Dynamic.Id == holder.Id;
        if (!present)
        {
            reportSched(
                battle,
                $"sched id={holder.Id}, category={holder.DynCategory} not found on cell ({place}. " +
                $"Should be presented from {ring.SchedTickFrom[i]} till {ring.SchedTickTo[i]}");
        }
    }

    private static void validateOverlaps(Battle battle, BattleCrosscell ring, int i, string place)
    {
        // Starting behind i compares each pair once; for the last entry j equals SchedTo at once
        // and nothing is compared.
        for (int j = (i + 1) % ring.SchedCount; j != ring.SchedTo; j = (j + 1) % ring.SchedCount)
        {
            bool skirts = ring.SchedUnit[i].DynCategory == DYNAMIC_CATEGORY_SKIRT
                && ring.SchedUnit[j].DynCategory == DYNAMIC_CATEGORY_SKIRT;
            // Both comparisons are strict, so 10 till 20 and 20 till 30 may follow each other,
            // while 10 till 21 and 20 till 30 are reported. Two skirts may share a cell at the
            // same time.
            if (!skirts && ring.SchedTickFrom[j] < end(ring, i) && ring.SchedTickFrom[i] < end(ring, j))
            {
                reportSched(
                    battle,
                    $"sched overwrite id={ring.SchedUnit[i].Id} at {ring.SchedTickFrom[i]}/{ring.SchedTickTo[i]} and " +
                    $"id={ring.SchedUnit[j].Id} at {ring.SchedTickFrom[j]}/{ring.SchedTickTo[j]} on cell ({place}");
            }
        }
    }

    /// <summary>
    /// Turns an end below 1 into the largest int, so that a reservation without an end overlaps
    /// whatever starts later.
    /// </summary>
    private static int end(BattleCrosscell ring, int i) => ring.SchedTickTo[i] < 1 ? int.MaxValue : ring.SchedTickTo[i];

    private static bool isReserved(Battle battle, BattleCrosscell ring, Dynamic obj)
    {
        if (ring == null)
        {
            return false;
        }

        for (int i = ring.SchedFrom; i != ring.SchedTo; i = (i + 1) % ring.SchedCount)
        {
            if (isCurrent(battle, ring, i) && isHeldFor(ring.SchedUnit[i], obj))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Both ends count as held, and OpenEnd has no last tick. This differs from the overlap test,
    /// where the end tick is already free for the next holder.
    /// </summary>
    private static bool isCurrent(Battle battle, BattleCrosscell ring, int i) =>
        ring.SchedTickFrom[i] <= battle.GlobalTick
        && (ring.SchedTickTo[i] >= battle.GlobalTick || ring.SchedTickTo[i] == OpenEnd);

    /// <summary>While a unit jumps, its own reservation stands for the dummy on the cell it jumps to.</summary>
    private static bool isHeldFor(Dynamic holder, Dynamic obj)
    {
        if (holder.DynCategory == obj.DynCategory && holder.Id == obj.Id)
        {
            return true;
        }

        // Both flags have to be set, hence the comparison with the whole mask: a unit with just
        // one of them does not let its reservation stand for the dummy.
        const int jumping = Unit.FLAG_NEXT_CELL | Unit.FLAG_JUMP;
        return obj is Dummy { DynCategory: DYNAMIC_CATEGORY_DUMMY } dummy && compareDummyId(holder.Id, dummy.Id)
            && dummy.Unit != null && (dummy.Unit.Flag & jumping) == jumping;
    }

    private static void reportSched(Battle battle, string text)
    {
        battle.Logger.error(
            $"PathSchedError: version={battle.Version}/{battle.FeaturesForPathfinding}, {text}. Battle id = {battle.Id}",
            "PathSchedError");
        battle.PathSchedErrorWritten = true;
    }
}
