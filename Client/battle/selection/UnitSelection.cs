/*
 * Holds what the player has selected and tells entities and listeners when it changes. Setting and
 * clearing go through InternalClearSelection, which tells those that drop out and says whether any
 * did; the caller then fills in the new state and raises OnSelectionChanged only if something
 * differs. Adding units and removing one work on the list directly. Selecting anything other than
 * a group takes the mark from the selected group. Work lists are reused between calls, so calls
 * have to come from the main thread and those lists must not be kept.
 */
namespace com.stonecrow.vyr.scenes.battle;

public enum UnitSelectionMode : byte { Replace, Add }

public enum UnitSelectionType : byte { None, Units, Building }

/// <summary>
/// What the player has selected: own units, one building or nothing. What listeners and entities throw is logged, and the
/// change is carried through.
/// </summary>
public partial class UnitSelection : IDisposable
{
    private readonly List<ClientUnit> m_selectedUnits = new(32);
    /// <summary>
    /// Filled by Filtered. Kept apart from m_tempUnits, because Filtered reads Single's list while
    /// it fills this one.
    /// </summary>
    private readonly List<ClientUnit> m_selectionTempList = new(64);
    private readonly List<ClientUnit> m_tempUnits = new(1);

    public event Action? OnSelectionModeChanged;
    public event Action? OnSelectionChanged;

    /// <summary>Also when they were selected already. The list is good only during the call.</summary>
    public event Action<IReadOnlyList<ClientUnit>>? OnReselectionUnitsChanged;

    public int Version { get; private set; } = ClientBattleContext.NextVersion;
    public IReadOnlyList<ClientUnit> SelectedUnits => m_selectedUnits;
    public ClientBuilding? SelectedBuilding { get; private set; }
    public UnitSelectionType SelectionType { get; private set; }
    public bool IsEmpty => SelectionType == UnitSelectionType.None;

    /// <summary>Only kept and announced here; those who select go by it.</summary>
    public UnitSelectionMode SelectionMode
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnSelectionModeChanged?.SCSafeInvoke();
        }
    }

    public void ClearSelection()
    {
        VYRDebug.AssertMainThread();
        // The mode goes back to Replace even if nothing was selected; OnSelectionChanged needs
        // something to have dropped out.
        SelectionMode = UnitSelectionMode.Replace;
        if (InternalClearSelection([], null))
            DoSelectionChanged();
        SetSelectedGroupUnits(null);
    }

    public void SetSelection(ClientBuilding building)
    {
        CheckArgument(building, nameof(building));
        // IsSelected is read before the building is told, so choosing a building that is selected
        // already raises no OnSelectionChanged.
        var isChanged = InternalClearSelection([], building) | !building.IsSelected;
        (SelectionType, SelectedBuilding) = (UnitSelectionType.Building, building);
        Tell(building, static building => building.OnSelected());
        if (isChanged)
            DoSelectionChanged();
        SetSelectedGroupUnits(null);
    }

    public void SetSelection(ClientUnit unit)
    {
        CheckArgument(unit, nameof(unit));
        SetSelection(Single(unit), false);
    }

    /// <param name="autoSelect">Leaves out the units that hold their fire.</param>
    public void SetSelection(IReadOnlyList<ClientUnit> units, bool autoSelect)
    {
        // Filtered copies first, so SelectedUnits may be passed in although the selection is
        // emptied on the way. If autoSelect leaves no unit, the selection is cleared.
        InternalSetUnitSelection(Filtered(units, autoSelect));
        SetSelectedGroupUnits(null);
    }

    public void AddToSelection(ClientUnit unit)
    {
        CheckArgument(unit, nameof(unit));
        AddToSelection(Single(unit), false);
    }

    /// <summary>No units at all clear the selection.</summary>
    /// <param name="autoSelect">Units that hold their fire are added, but not announced.</param>
    public void AddToSelection(IReadOnlyList<ClientUnit> units, bool autoSelect)
    {
        CheckUnits(units);
        if (units.Count == 0)
        {
            ClearSelection();
            return;
        }
        // Thrown before anything changes, so the building stays selected; AddOrSetSelection avoids
        // it by replacing the building.
        if (SelectionType == UnitSelectionType.Building)
            throw new InvalidOperationException("Trying to add units to already selected buildings");
        SelectionType = UnitSelectionType.Units;
        var countBefore = m_selectedUnits.Count;
        for (var i = 0; i < units.Count; i++)
        {
            // A unit that is selected already isn't listed twice, but is told again below.
            if (!m_selectedUnits.Contains(units[i]))
                m_selectedUnits.Add(units[i]);
            Tell(units[i], static unit => unit.OnSelected());
        }
        // With 3 units selected, adding one of them and a new one gives 4 and raises the event;
        // adding only known ones doesn't.
        if (m_selectedUnits.Count > countBefore)
            DoSelectionChanged();
        // Only units from the list handed in are announced here, not the whole selection as in
        // InternalSetUnitSelection.
        OnReselectionUnitsChanged?.SCSafeInvoke(Filtered(units, autoSelect));
        SetSelectedGroupUnits(null);
    }

    public void AddOrSetSelection(ClientUnit unit) => AddOrSetSelection(Single(unit), false);

    public void AddOrSetSelection(IReadOnlyList<ClientUnit> units, bool autoSelect)
    {
        if (SelectionType == UnitSelectionType.Units)
            AddToSelection(units, autoSelect);
        else
            SetSelection(units, autoSelect);
    }

    /// <summary>The unit leaves its group too.</summary>
    public void Remove(ClientUnit unit)
    {
        CheckArgument(unit, nameof(unit));
        if (m_selectedUnits.Remove(unit))
        {
            // Set before the event, so that IsEmpty is already right for listeners.
            if (m_selectedUnits.Count == 0)
                SelectionType = UnitSelectionType.None;
            Tell(unit, static unit => unit.OnDeselected());
            DoSelectionChanged();
        }
        // A unit that wasn't selected leaves its group as well, just without OnSelectionChanged.
        if (RemoveUnitFromGroup(unit) is { } group)
            AnnounceLoss(group);
    }

    public void Remove(ClientBuilding building)
    {
        CheckArgument(building, nameof(building));
        if (SelectedBuilding == building && InternalClearSelection([], null))
            DoSelectionChanged();
    }

    public void Dispose()
    {
        // Units and buildings aren't told and no event is raised; the listeners are simply
        // dropped.
        VYRDebug.AssertMainThread();
        m_selectedUnits.Clear();
        m_selectionTempList.Clear();
        m_tempUnits.Clear();
        (SelectionType, SelectedBuilding, SelectedGroup) = (UnitSelectionType.None, null, null);
        OnSelectionModeChanged = OnSelectionChanged = null;
        OnReselectionUnitsChanged = null;
        OnGroupUnitsChanged = OnGroupUnitsSaved = OnGroupUnitsCleared = null;
    }

    private static void CheckArgument(object? argument, string name)
    {
        VYRDebug.AssertMainThread();
        if (EngineObject.IsMissing(argument))
            throw new ArgumentException($"Argument '{name}' is null");
    }

    /// <summary>
    /// Goes through the whole list before the callers change anything, so a null item leaves the
    /// selection as it was.
    /// </summary>
    private static void CheckUnits(IReadOnlyList<ClientUnit> units)
    {
        CheckArgument(units, nameof(units));
        for (var i = 0; i < units.Count; i++)
            if (units[i] == null)
                throw new ArgumentException("Argument 'units' contains null item");
    }

    private static void Tell<T>(T entity, Action<T> news) => news.SCSafeInvoke(entity);

    /// <summary>
    /// The next call overwrites the list, so it must be used up at once.
    /// </summary>
    private List<ClientUnit> Single(ClientUnit unit)
    {
        m_tempUnits.Clear();
        m_tempUnits.Add(unit);
        return m_tempUnits;
    }

    private List<ClientUnit> Filtered(IReadOnlyList<ClientUnit> units, bool autoSelect)
    {
        CheckUnits(units);
        m_selectionTempList.Clear();
        for (var i = 0; i < units.Count; i++)
            if (!autoSelect || units[i].TaskType != ClientUnitTaskType.DontShoot)
                m_selectionTempList.Add(units[i]);
        return m_selectionTempList;
    }

    private void InternalSetUnitSelection(List<ClientUnit> units)
    {
        // ClearSelection also resets the mode and the group's mark, and OnReselectionUnitsChanged
        // isn't raised.
        if (units.Count == 0)
        {
            ClearSelection();
            return;
        }
        // With A and B selected and B and C wanted, A is told here, and B and C below. Asking for
        // A and B again tells both once more but, as long as they report IsSelected, raises only
        // OnReselectionUnitsChanged.
        var isChanged = InternalClearSelection(units, null);
        SelectionType = UnitSelectionType.Units;
        m_selectedUnits.AddRange(units);
        foreach (var unit in m_selectedUnits)
        {
            isChanged |= !unit.IsSelected;
            Tell(unit, static unit => unit.OnSelected());
        }
        if (isChanged)
            DoSelectionChanged();
        OnReselectionUnitsChanged?.SCSafeInvoke(SelectedUnits);
    }

    /// <summary>Empties the selection; what is going to be selected again isn't told. True if anything was.</summary>
    private bool InternalClearSelection(IReadOnlyCollection<ClientUnit> keptUnits, ClientBuilding? keptBuilding)
    {
        var isChanged = false;
        if (SelectionType == UnitSelectionType.Building && SelectedBuilding == null)
            SCDebug.Error("Field 'm_selectedBuilding' is null");
        if (SelectedBuilding != null && SelectedBuilding != keptBuilding)
        {
            Tell(SelectedBuilding, static building => building.OnDeselected());
            isChanged = true;
        }
        foreach (var unit in m_selectedUnits)
        {
            if (keptUnits.Contains(unit))
                continue;
            Tell(unit, static unit => unit.OnDeselected());
            isChanged = true;
        }
        // Kept units go too; the caller puts them back.
        m_selectedUnits.Clear();
        (SelectionType, SelectedBuilding) = (UnitSelectionType.None, null);
        return isChanged;
    }

    private void DoSelectionChanged()
    {
        // Renewed before the event, so that a listener comparing versions sees the new one.
        Version = ClientBattleContext.NextVersion;
        OnSelectionChanged?.SCSafeInvoke();
    }
}
