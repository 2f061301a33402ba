/*
 * Counts user interface actions during a battle and writes the totals into an event list. Input
 * code calls the Increment methods, and AddTo reads everything out at the end. Unit groups are
 * numbered from 1 and kept in arrays, one array per kind of group action; the other actions have a
 * plain counter each. Nothing resets the counts, so a new battle needs a new instance.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>How often the player used each way of selecting and ordering in one battle.</summary>
public class UIBattleStatistics
{
    /// <summary>
    /// Slot 0 holds group 1, slot 1 holds group 2 and so on; Increment does the shift. The three
    /// arrays share one length, which must cover the groups that AddTo reports.
    /// </summary>
    private readonly int[] m_groupSaveCounts = new int[UnitSelection.UnitGroupCapacity];
    private readonly int[] m_groupSelectCounts = new int[UnitSelection.UnitGroupCapacity];
    private readonly int[] m_groupCenterCounts = new int[UnitSelection.UnitGroupCapacity];

    /// <summary>
    /// The setters are private, so a count changes only through the Increment methods below.
    /// </summary>
    public int SelectionDoubleTapCount { get; private set; }
    public int SelectionUnitTypeDoubleTapCount { get; private set; }
    public int SelectionTapDragCount { get; private set; }
    public int SelectionLongTapCount { get; private set; }
    public int SelectionPolygonCount { get; private set; }
    public int SelectionRectangleCount { get; private set; }
    public int SelectSingleTapCount { get; private set; }
    public int MoveSingleTapCount { get; private set; }
    public int MoveDoubleTapCount { get; private set; }
    public int PatrolButtonCount { get; private set; }
    public int PatrolCommandCount { get; private set; }
    public int HoldPositionCount { get; private set; }
    public int UnitSelectBottomCount { get; private set; }
    public int MinimapTapCount { get; private set; }
    public int ObjectivesTapCount { get; private set; }
    public int LongTapTipCount { get; private set; }

    /// <summary>
    /// The ++ on a property is a read followed by a write without a lock, so the calls belong on
    /// one thread.
    /// </summary>
    public void IncrementSelectionDoubleTapCount() => SelectionDoubleTapCount++;
    public void IncrementSelectionUnitTypeDoubleTapCount() => SelectionUnitTypeDoubleTapCount++;
    public void IncrementSelectionTapDragCount() => SelectionTapDragCount++;
    public void IncrementSelectionLongTapCount() => SelectionLongTapCount++;
    public void IncrementSelectionPolygonCount() => SelectionPolygonCount++;
    public void IncrementSelectionRectangleCount() => SelectionRectangleCount++;
    public void IncrementSelectSingleTapCount() => SelectSingleTapCount++;
    public void IncrementMoveSingleTapCount() => MoveSingleTapCount++;
    public void IncrementPatrolButtonCount() => PatrolButtonCount++;
    public void IncrementPatrolCommandCount() => PatrolCommandCount++;
    public void IncrementHoldPositionCount() => HoldPositionCount++;
    public void IncrementUnitSelectBottomCount() => UnitSelectBottomCount++;
    public void IncrementMinimapTapCount() => MinimapTapCount++;
    public void IncrementLongTapTipCount() => LongTapTipCount++;
    public void IncrementObjectivesTapCount() => ObjectivesTapCount++;
    /// <summary>
    /// Group numbers are passed as the player sees them, from 1; do not subtract one before the
    /// call.
    /// </summary>
    public void IncrementGroupSaveCount(int groupNum) => Increment(m_groupSaveCounts, groupNum);
    public void IncrementGroupSelectCount(int groupNum) => Increment(m_groupSelectCounts, groupNum);
    public void IncrementGroupCenterCount(int groupNum) => Increment(m_groupCenterCounts, groupNum);

    /// <summary>The first tap of the two has been counted as a move of its own.</summary>
    public void IncrementMoveDoubleTapCount()
    {
        // Moves one tap from the single count to the double count. Example: from 0 and 0, the
        // first tap makes single 1, then the double makes double 1 and single 0. The matching
        // IncrementMoveSingleTapCount must have come before, because nothing stops the single
        // count from going below zero.
        MoveDoubleTapCount++;
        MoveSingleTapCount--;
    }

    /// <summary>Appends the counters to the battle's performance report.</summary>
    public void AddTo(ClientEventPairList parameters)
    {
        // The keys must be listed in group order, since the position of a key picks the slot: the
        // key for group 3 stands third and reads slot 2. A swapped pair would report the counts
        // under the wrong group without any error.
        AddGroups(parameters, m_groupCenterCounts, CEParamNameI.UIStatGroup1Center, CEParamNameI.UIStatGroup2Center,
            CEParamNameI.UIStatGroup3Center, CEParamNameI.UIStatGroup4Center);
        AddGroups(parameters, m_groupSaveCounts, CEParamNameI.UIStatGroup1Save, CEParamNameI.UIStatGroup2Save,
            CEParamNameI.UIStatGroup3Save, CEParamNameI.UIStatGroup4Save);
        AddGroups(parameters, m_groupSelectCounts, CEParamNameI.UIStatGroup1Select, CEParamNameI.UIStatGroup2Select,
            CEParamNameI.UIStatGroup3Select, CEParamNameI.UIStatGroup4Select);
        // Counters that are still zero are added too, so the report has the same set of keys for
        // every battle. A new counter needs a property, an Increment method and a line here.
        parameters.Add(CEParamNameI.UIStatSelectDoubleTap, SelectionDoubleTapCount);
        parameters.Add(CEParamNameI.UIStatSelectDoubleTapUnit, SelectionUnitTypeDoubleTapCount);
        parameters.Add(CEParamNameI.UIStatSelectTapDrag, SelectionTapDragCount);
        parameters.Add(CEParamNameI.UIStatSelectLongTap, SelectionLongTapCount);
        parameters.Add(CEParamNameI.UIStatSelectPolygon, SelectionPolygonCount);
        parameters.Add(CEParamNameI.UIStatSelectRectangle, SelectionRectangleCount);
        parameters.Add(CEParamNameI.UIStatSelectSingleTap, SelectSingleTapCount);
        parameters.Add(CEParamNameI.UIStatMoveSingleTap, MoveSingleTapCount);
        parameters.Add(CEParamNameI.UIStatMoveDoubleTap, MoveDoubleTapCount);
        parameters.Add(CEParamNameI.UIStatPatrolButton, PatrolButtonCount);
        parameters.Add(CEParamNameI.UIStatPatrolCommand, PatrolCommandCount);
        parameters.Add(CEParamNameI.UIStatHoldPosition, HoldPositionCount);
        parameters.Add(CEParamNameI.UIStatUnitSelectBottom, UnitSelectBottomCount);
        parameters.Add(CEParamNameI.UIStatMinimapTap, MinimapTapCount);
        parameters.Add(CEParamNameI.UIStatObjectivesTap, ObjectivesTapCount);
        parameters.Add(CEParamNameI.UIStatLongTapTip, LongTapTipCount);
    }

    /// <summary>
    /// The number of keys sets the length of the loop, so counts must have at least that many
    /// slots. With four keys, slots 0 to 3 are read and further groups would go unreported.
    /// </summary>
    private static void AddGroups(ClientEventPairList parameters, int[] counts, params ReadOnlySpan<CEParamNameI> keys)
    {
        for (var i = 0; i < keys.Length; i++)
            parameters.Add(keys[i], counts[i]);
    }

    private static void Increment(int[] counts, int groupNum)
    {
        // Valid numbers run from 1 to the array's length. Group 1 raises slot 0; 0 or length + 1
        // is only logged, and no count changes, so a wrong number cannot end the battle with an
        // index exception.
        if (groupNum >= 1 && groupNum <= counts.Length)
            counts[groupNum - 1]++;
        else
            SCDebug.Error("UIBattleStatistics::Unknown groupNum", new ClientEventPairList { { CEParamNameI.Value, groupNum } });
    }
}
