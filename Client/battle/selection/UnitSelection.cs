namespace com.stonecrow.vyr.scenes.battle;

public enum UnitSelectionMode : byte { Replace, Add }

public enum UnitSelectionType : byte { None, Units, Building }

public partial class UnitSelection : IDisposable
{
    public const int UnitGroupCapacity = 4;
    public event Action? OnSelectionModeChanged { add { } remove { } }
    public event Action? OnSelectionChanged { add { } remove { } }
    public event Action<IReadOnlyList<ClientUnit>>? OnReselectionUnitsChanged { add { } remove { } }
    public event Action<int>? OnGroupUnitsChanged { add { } remove { } }
    public event Action<int>? OnGroupUnitsSaved { add { } remove { } }
    public event Action<int>? OnGroupUnitsCleared { add { } remove { } }
    public int Version => throw Unbuilt.Yet;
    public UnitSelectionMode SelectionMode { get; set; }
    public UnitSelectionType SelectionType => throw Unbuilt.Yet;
    public IReadOnlyList<ClientUnit> SelectedUnits => throw Unbuilt.Yet;
    public ClientBuilding? SelectedBuilding => throw Unbuilt.Yet;
    public GroupUnits? SelectedGroup => throw Unbuilt.Yet;
    public bool IsEmpty => throw Unbuilt.Yet;
    public GroupUnits Group1 => throw Unbuilt.Yet;
    public GroupUnits Group2 => throw Unbuilt.Yet;
    public GroupUnits Group3 => throw Unbuilt.Yet;
    public GroupUnits Group4 => throw Unbuilt.Yet;
    public GroupUnits GetGroup(int groupIndex) => throw Unbuilt.Yet;
    public static void CheckGroupIndex(int groupIndex) => throw Unbuilt.Yet;
    public void ClearSelection() => throw Unbuilt.Yet;
    public void SetSelection(ClientBuilding building) => throw Unbuilt.Yet;
    public void SetSelection(ClientUnit unit) => throw Unbuilt.Yet;
    public void SetSelection(IReadOnlyList<ClientUnit> units, bool autoSelect) => throw Unbuilt.Yet;
    public void SetSelection(int groupIndex) => throw Unbuilt.Yet;
    public void AddToSelection(ClientUnit unit) => throw Unbuilt.Yet;
    public void AddToSelection(IReadOnlyList<ClientUnit> units, bool autoSelect) => throw Unbuilt.Yet;
    public void AddOrSetSelection(ClientUnit unit) => throw Unbuilt.Yet;
    public void AddOrSetSelection(IReadOnlyList<ClientUnit> units, bool autoSelect) => throw Unbuilt.Yet;
    public void Remove(ClientUnit unit) => throw Unbuilt.Yet;
    public void Remove(ClientBuilding building) => throw Unbuilt.Yet;
    public void SaveSelectionAsGroup(int groupIndex) => throw Unbuilt.Yet;
    public void SaveUnitsAsGroup(IReadOnlyList<ClientUnit> units, int groupIndex) => throw Unbuilt.Yet;
    public void AddUnitsToGroup(int groupIndex) => throw Unbuilt.Yet;
    public void SwopGroup(int sourceIndex, int targetIndex) => throw Unbuilt.Yet;
    public void ClearGroup(int groupIndex) => throw Unbuilt.Yet;
    public void Dispose() => throw Unbuilt.Yet;
}
