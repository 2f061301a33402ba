/*
 * Keeps four numbered groups of units and marks the one that the present selection came from.
 * Units enter through Join, which first takes them out of their old group, and leave through
 * RemoveUnitFromGroup or InternalClearGroup; SwopGroup exchanges whole lists. A change of members
 * gives the group a new Version and is announced by OnGroupUnitsChanged. SaveUnitsAsGroup,
 * AddUnitsToGroup and SwopGroup raise the saved or cleared event on top. SetSelectedGroupUnits
 * moves the mark and announces both the group that loses it and the one that gains it.
 */
namespace com.stonecrow.vyr.scenes.battle;

// The groups, numbered from 1.
public partial class UnitSelection
{
    /// <summary>
    /// Has to match the length of m_groups, since CheckGroupIndex goes by it.
    /// </summary>
    public const int UnitGroupCapacity = 4;

    private readonly GroupUnits[] m_groups = [new(1), new(2), new(3), new(4)];

    /// <summary>A group's members or its mark as the selected one have changed.</summary>
    public event Action<int>? OnGroupUnitsChanged;

    // The player has filled or emptied a group; losses in the fight don't count.
    public event Action<int>? OnGroupUnitsSaved;
    public event Action<int>? OnGroupUnitsCleared;

    public GroupUnits? SelectedGroup { get; private set; }
    public GroupUnits Group1 => GetGroup(1);
    public GroupUnits Group2 => GetGroup(2);
    public GroupUnits Group3 => GetGroup(3);
    public GroupUnits Group4 => GetGroup(4);

    public static void CheckGroupIndex(int groupIndex)
    {
        if (groupIndex is < 1 or > UnitGroupCapacity)
            throw new IndexOutOfRangeException($"Group index = {groupIndex}");
    }

    public GroupUnits GetGroup(int groupIndex)
    {
        CheckGroupIndex(groupIndex);
        return m_groups[groupIndex - 1];
    }

    public void SetSelection(int groupIndex)
    {
        var group = GetGroup(groupIndex);
        InternalSetUnitSelection(Filtered(group.Units, false));
        SetSelectedGroupUnits(group.IsEmpty ? null : group);
    }

    public void SaveSelectionAsGroup(int groupIndex) => SaveUnitsAsGroup(m_selectedUnits, groupIndex);

    /// <summary>No units at all are the way to clear a group so that it is stored as empty.</summary>
    public void SaveUnitsAsGroup(IReadOnlyList<ClientUnit> units, int groupIndex)
    {
        var group = GetGroup(groupIndex);
        // Copied, because the list may be the group's own, which the next line empties.
        var members = units.ToArray();
        InternalClearGroup(group);
        Join(group, members);
        AnnounceSaved(group);
    }

    /// <summary>Selected units that are members already move to the end.</summary>
    public void AddUnitsToGroup(int groupIndex)
    {
        var group = GetGroup(groupIndex);
        Join(group, m_selectedUnits);
        AnnounceSaved(group);
    }

    public void AddSelectionToGroup(int groupIndex)
    {
        var group = GetGroup(groupIndex);
        // With a building or nothing selected, the group is emptied. Otherwise only units not yet
        // in it join, so members keep their places; if there are none, nothing changes, not even
        // the selected group.
        if (SelectionType != UnitSelectionType.Units)
            ClearGroup(groupIndex);
        else if (m_selectedUnits.Except(group.Units).ToArray() is [_, ..] newcomers)
            Join(group, newcomers);
    }

    public void SwopGroup(int sourceIndex, int targetIndex)
    {
        var (source, target) = (GetGroup(sourceIndex), GetGroup(targetIndex));
        // Both lists are copied before the first Refill overwrites one of them.
        var (sourceUnits, targetUnits) = (source.Units.ToArray(), target.Units.ToArray());
        Refill(source, targetUnits);
        Refill(target, sourceUnits);
        // The mark goes with the units: if group 1 was selected and is swopped with 2, group 2
        // holds them now and becomes the selected one.
        if (SelectedGroup == source || SelectedGroup == target)
            SetSelectedGroupUnits(SelectedGroup == source ? target : source);
        DoGroupUnitsChanged(source);
        DoGroupUnitsChanged(target);
        OnGroupUnitsSaved?.SCSafeInvoke(sourceIndex);
        OnGroupUnitsSaved?.SCSafeInvoke(targetIndex);
    }

    public void ClearGroup(int groupIndex)
    {
        var group = GetGroup(groupIndex);
        if (InternalClearGroup(group))
            AnnounceLoss(group);
    }

    private static void Refill(GroupUnits group, ClientUnit[] units)
    {
        group.Units.Clear();
        group.Units.AddRange(units);
        group.Version = ClientBattleContext.NextVersion;
        foreach (var unit in units)
            unit.OnAddedToGroup(group);
    }

    private static bool InternalClearGroup(GroupUnits group)
    {
        VYRDebug.AssertMainThread();
        // False for an empty group, so that ClearGroup announces nothing.
        if (group.IsEmpty)
            return false;
        foreach (var unit in group.Units)
            Tell(unit, static unit => unit.OnRemovedFromGroup());
        Refill(group, []);
        return true;
    }

    /// <summary>Gives the group that the unit has left, if it had one.</summary>
    private static GroupUnits? RemoveUnitFromGroup(ClientUnit unit)
    {
        if (unit.Group is not { } group)
            return null;
        Tell(unit, static unit => unit.OnRemovedFromGroup());
        group.Units.Remove(unit);
        group.Version = ClientBattleContext.NextVersion;
        return group;
    }

    /// <summary>Moves the units into the group and makes it the selected one. Every group that this touches is announced once.</summary>
    private void Join(GroupUnits group, IReadOnlyList<ClientUnit> units)
    {
        // Units without a group add null to the set; that does no harm, as only the entries of
        // m_groups are looked up in it.
        HashSet<GroupUnits?> changed = [group];
        foreach (var unit in units)
        {
            changed.Add(RemoveUnitFromGroup(unit));
            group.Units.Add(unit);
            Tell(unit, unit => unit.OnAddedToGroup(group));
        }
        group.Version = ClientBattleContext.NextVersion;
        var selected = group.IsEmpty ? null : group;
        // SetSelectedGroupUnits announces the group that gains the mark and the one that loses it,
        // so they are taken out here to be told just once. If a unit moves from group 2 to 1 while
        // 3 is selected, {1, 2} shrinks to {2}: 3 and 1 are announced with the mark, 2 by the
        // loop.
        if (selected != SelectedGroup)
            changed.ExceptWith([selected, SelectedGroup]);
        SetSelectedGroupUnits(selected);
        foreach (var other in m_groups.Where(changed.Contains))
            DoGroupUnitsChanged(other);
    }

    private void AnnounceSaved(GroupUnits group) => (group.IsEmpty ? OnGroupUnitsCleared : OnGroupUnitsSaved)?.SCSafeInvoke(group.Index);

    private void AnnounceLoss(GroupUnits group)
    {
        // Taking the mark from the emptied group announces it already.
        if (group == SelectedGroup && group.IsEmpty)
            SetSelectedGroupUnits(null);
        else
            DoGroupUnitsChanged(group);
    }

    private void SetSelectedGroupUnits(GroupUnits? group)
    {
        if (group == SelectedGroup)
            return;
        var previous = SelectedGroup;
        // Set before the events, so that listeners already find the new group in SelectedGroup.
        SelectedGroup = group;
        Mark(previous, false);
        Mark(group, true);
    }

    private void Mark(GroupUnits? group, bool isSelected)
    {
        if (group == null)
            return;
        group.IsSelected = isSelected;
        DoGroupUnitsChanged(group);
    }

    private void DoGroupUnitsChanged(GroupUnits group) => OnGroupUnitsChanged?.SCSafeInvoke(group.Index);
}
