using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>Changes a counter by a value; 0 sets it back.</summary>
    public static void counterInc(Battle battle, Counter counter, int value) =>
        counterSetInner(battle, counter, value == 0 ? 0 : counter.getAmountVersionable(battle) + value);

    public static void counterSet(Battle battle, Counter counter, int value) =>
        counterSetInner(battle, counter, battle.Version < RulesSince.WideCounters ? Math.Min(value, sbyte.MaxValue) : value);

    /// <summary>Whether a markup may be entered, that is, isn't entered already.</summary>
    public static bool gotoSequenceCheck(Battle battle, int id) => gotoSequencePos(battle, id) < 0;

    public static void gotoSequenceAdd(Battle battle, int id)
    {
        int count = battle.GotoSequenceCount;
        if (count == sbyte.MaxValue)
        {
            battle.Logger.error($"Markup {id} isn't recorded: {count} are entered already");
            return;
        }

        int[] sequence = battle.GotoSequence ?? [];
        if (count == sequence.Length)
        {
            Array.Resize(ref sequence, count + 1);
            battle.GotoSequence = sequence;
        }

        sequence[count] = id;
        battle.GotoSequenceCount++;
    }

    public static void gotoSequenceRemove(Battle battle, int id)
    {
        int pos = gotoSequencePos(battle, id);
        if (pos >= 0)
        {
            battle.GotoSequenceCount--;
            Array.Copy(battle.GotoSequence, pos + 1, battle.GotoSequence, pos, battle.GotoSequenceCount - pos);
        }
    }

    /// <summary>The latest jump of the script, of which there has to be one.</summary>
    public static GAIMarkupInfo getMarkupInfoCurr(Battle battle) => battle.Info.MarkupJumps[^1];

    public static Coordinate getLastMarkupCoord(Battle battle) =>
        battle.Info.MarkupJumps.Count == 0 ? null : getMarkupInfoCurr(battle).Coord;

    /// <summary>The coordinate saved under a number, or for a negative one that of the latest jump; absent when there is none.</summary>
    public static Coordinate getCoordSaved(Battle battle, int coordCurr) =>
        coordCurr < 0 ? getLastMarkupCoord(battle) : battle.PassCoordSaved.GetValueOrDefault(coordCurr);

    /// <summary>Counts the units in the area anew.</summary>
    public static void checkGatherArea(Battle battle, GatherArea gatherArea)
    {
        int count = 0;
        foreach (Unit un in gatherArea.Side.Units)
        {
            if (un is { Life: >= 1 } && un.X >= gatherArea.X && un.X < gatherArea.X + gatherArea.W
                && un.Y >= gatherArea.Y && un.Y < gatherArea.Y + gatherArea.H
                && isOfType(un.UnType.Id, un.UnType.Category, gatherArea.Type, gatherArea.Subtype))
            {
                count++;
            }
        }

        gatherArea.Amount = (sbyte)Math.Min(count, sbyte.MaxValue);
    }

    /// <summary>Raises the counters of a side that wait for an event of units or buildings of a type.</summary>
    internal static void countEvent(Battle battle, BattleSide side, sbyte what, int typeId, sbyte category)
    {
        foreach (Counter counter in side.Counters.Values)
        {
            if (counter.BuUn == what && isOfType(typeId, category, counter.Type, counter.Subtype))
            {
                counterInc(battle, counter, 1);
            }
        }
    }

    /// <summary>Whether a counter, a pick or an area with this filter counts units or buildings of a type.</summary>
    internal static bool isOfType(int typeId, sbyte category, sbyte type, int subtype) => type switch
    {
        Counter.TYPE_ANY => true,
        Counter.TYPE_CATEGORY => category == subtype,
        Counter.TYPE_EXACT => compareTypeId(typeId, subtype, true),
        _ => false,
    };

    private static void counterSetInner(Battle battle, Counter counter, int value)
    {
        counter.setAmountVersionable(battle, value);
        if (battle.ProgressBars.TryGetValue(counter, out ProgressBar bar))
        {
            battle.CommandAdd.addCommandProgressBarUpdate(battle.Sides[bar.Side], counter.getAmountVersionable(battle));
        }
    }

    private static int gotoSequencePos(Battle battle, int id) =>
        battle.GotoSequenceCount == 0 ? -1 : Array.IndexOf(battle.GotoSequence, id, 0, battle.GotoSequenceCount);
}
