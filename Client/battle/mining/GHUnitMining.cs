/*
 * Holds the mines that the player has planned but not yet ordered, each with a marker on the map.
 * OnStart prepares the parent nodes, OnUpdate follows the selected units and marks the free cells,
 * OnBattleMapClick adds or refuses a mine, and OnStop drops all plans. The mining panel sets
 * Prototype, reads Mines and CalculateCost, and sends the order; here no gold is spent.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Taps plan mines of the chosen type on free cells; the mining panel orders them all at once.</summary>
public class GHUnitMining : GHAbstractClickHandler
{
    /// <summary>
    /// Holds at most one mine for a cell, since AddMine clears the cell first.
    /// </summary>
    private readonly List<MineSetItem> m_mines = [];
    private Transform m_parentMines = null!;
    private CellMarks? m_cellEmptyActions;
    private bool m_isActive;
    private int m_observableUnitsVersion;

    public sealed record MineSetItem(short CellX, short CellY, MineType Prototype, SceneObject MarkerObject);

    /// <summary>The type that the next tap plans.</summary>
    public MineType? Prototype
    {
        get;
        set => field = value ?? throw new ArgumentNullException(nameof(value));
    }

    /// <summary>In the order of the taps.</summary>
    public IReadOnlyList<MineSetItem> Mines => m_mines;

    public int MinesCount => m_mines.Count;

    /// <summary>Without a type no cell is free.</summary>
    private int CellMask => Prototype == null ? short.MaxValue
        : ClientMineHelper.GetMineSurfaces(Prototype) == ClientMineSurfaces.Water ? ClientBattleCell.MineWaterCellMask : ClientBattleCell.MineLandCellMask;

    /// <summary>
    /// Adds up the full prices on each call: two mines at 300 and one at 500 cost 1100. Without
    /// plans it is 0.
    /// </summary>
    public int CalculateCost()
    {
        var cost = 0;
        foreach (var mine in m_mines)
            cost += mine.Prototype.Price;
        return cost;
    }

    /// <summary>Takes a planned mine off its cell, if there is one.</summary>
    public void ClearMark(int cellX, int cellY) => ClearMines(mine => mine.CellX == cellX && mine.CellY == cellY);

    public override void OnStart()
    {
        base.OnStart();
        // The nodes and the cell marks are made at the first start and used again at later ones.
        if (m_cellEmptyActions == null)
            (m_parentMines, m_cellEmptyActions) = (AddNode("_MinesPrePlaced"), new CellMarks(Prefabs.MineCellEmpty, AddNode("_FreeCells")));
        (m_isActive, m_observableUnitsVersion) = (true, 0);
        UpdateMineSurfaces();
    }

    public override void OnStop()
    {
        m_isActive = false;
        // Every plan goes, ordered or not, so whoever needs the list has to copy it before the
        // mode ends.
        ClearMines(_ => true);
        m_cellEmptyActions!.Hide();
        base.OnStop();
    }

    protected override void OnUpdate()
    {
        if (!m_isActive)
            return;
        // Comes before the cell marks, because rebuilding the panel can choose another Prototype,
        // and CellMask depends on it.
        UpdateMineSurfaces();
        m_cellEmptyActions!.UpdateAllEmptyCells(CellMask);
    }

    protected override void OnBattleMapClick(Gesture gesture)
    {
        var cell = CellOf(SurfaceAt(gesture.Position));
        // A mine of this type already lies here, so the tap does nothing, without even a refusal.
        if (ClientBattleContext.Mines.Values.Any(mine => mine.Cell == cell && mine.Prototype == Prototype))
            return;
        // The order matters: a free cell is required first, then a repeated plan only plays its
        // sound, and only a new plan is tested against the gold. That test covers this one mine's
        // price; the sum of all plans is compared when they are ordered.
        if (Prototype == null || !IsCellFree(cell))
            Deny();
        else if (m_mines.Exists(mine => mine.CellX == cell.x && mine.CellY == cell.y && mine.Prototype == Prototype))
            Play(AudioFile.BattleGUI.ItemIntMineSet);
        else if (OwnSide.Gold >= Prototype.Price)
            AddMine(cell, Prototype);
        else
        {
            Deny();
            BattleUIEventHelper.InsufficientResources();
        }
    }

    private static Transform AddNode(string name)
    {
        var node = new SceneObject(name).Transform;
        node.SetParent(Screen.MinesNode, false);
        return node;
    }

    /// <summary>
    /// A cell that the map doesn't have counts as not free.
    /// </summary>
    private bool IsCellFree(Point2i cell) => Map.TryGetCell(cell, out var ground) && ground.CheckByMask(CellMask);

    private void AddMine(Point2i cell, MineType type)
    {
        // Tapping a planned cell with another type replaces the plan instead of adding a second
        // one.
        ClearMark(cell.x, cell.y);
        var prefab = ClientBattleContext.PrefabLoaderContext.GetMinePrefabs(type).PrefabPlacing!;
        var marker = ClientBattleContext.PoolController.InstantiateStrictly(prefab, new InstantiateLocation(m_parentMines, CenterOf(cell)));
        // The cell x=12, y=5 gives the name MinePrePlaced_y05x12.
        marker.Name = $"MinePrePlaced_y{cell.y:D2}x{cell.x:D2}";
        m_mines.Add(new MineSetItem((short)cell.x, (short)cell.y, type, marker));
        var animation = marker.GetComponent<MinePlacingAnimation>()!;
        animation.Initiate();
        animation.PlayPlacing();
        Play(AudioFile.BattleGUI.ItemIntMineSet);
    }

    private void ClearMines(Predicate<MineSetItem> isDropped)
    {
        // The markers have to go before the entries, which hold the references to them.
        foreach (var mine in m_mines.FindAll(isDropped))
            ClientBattleContext.PoolController.Destroy(mine.MarkerObject);
        m_mines.RemoveAll(isDropped);
    }

    /// <summary>Vehicles mine the land and ships the water; plans that nobody is left to carry out are dropped.</summary>
    private void UpdateMineSurfaces()
    {
        // The work below runs only when the observed units have changed. OnStart sets the
        // remembered version to 0, so any other version counts as a change.
        if (m_observableUnitsVersion == Layouts.UnitMining.ObservableUnitsVersion)
            return;
        m_observableUnitsVersion = Layouts.UnitMining.ObservableUnitsVersion;
        // Joins what the units can do: a vehicle and a ship together allow both land and water.
        // Other categories add nothing, and if the result stays 0, no land or water mine remains
        // planned.
        ClientMineSurfaces surfaces = 0;
        foreach (var unit in Layouts.UnitMining.ObservableUnits)
            surfaces |= unit.Prototype.Category switch
            {
                UnitType.UNIT_CATEGORY_VEHICLE => ClientMineSurfaces.Land,
                UnitType.UNIT_CATEGORY_SHIP => ClientMineSurfaces.Water,
                _ => 0,
            };
        ClearMinesOutside(surfaces);
        GUI2D.PanelMiningReconstructor.Reconstruct(surfaces);
    }

    private void ClearMinesOutside(ClientMineSurfaces surfaces) => ClearMines(mine => !surfaces.HasFlag(ClientMineHelper.GetMineSurfaces(mine.Prototype)));
}
