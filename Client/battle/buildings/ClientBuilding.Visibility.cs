/*
 * Moves a building between its visible states and keeps the ghost copy, minimap entry, indicators
 * and occupied cells in step with them. Commands come in through SetFogVisible, or from Birth
 * straight into DoSetVisible, which stores the new state, runs the branch for it and then updates
 * animation, visualizators, collider and components. The upgrade level on show may lag behind the
 * real one until the building is in sight again. The CellOccupied flag pairs entering and leaving
 * the cells, and Free relies on it after Kill.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// In sight the model is shown, under the fog a frozen copy of what was last seen, and nothing before it was discovered.
public sealed partial class ClientBuilding
{
    private ClientBuildingVisibleState m_visibleState = ClientBuildingVisibleState.Undefined;
    /// <summary>
    /// May stay behind m_upgradeLevel while the building is out of sight; BecomeVisible compares
    /// the two and catches up.
    /// </summary>
    private int m_visibleUpgradeLevel;
    private IBuildingUpgradeLevelTransformer m_upgradeLevelTransformer = null!;
    /// <summary>
    /// The nodes that the transformer returned for the level on show; DoSetVisible and Kill switch
    /// them on or off as a group.
    /// </summary>
    private IReadOnlyList<SceneObject> m_visualizators = [];
    private SceneObject[]? m_ghostMeshes;

    /// <summary>The side whose colours the materials carry.</summary>
    private ClientBattleSide? m_previousSide;

    public ClientBuildingVisibleState VisibleState => Live(m_visibleState);

    /// <summary>The level that the player saw last.</summary>
    public int VisibleUpgradeLevel => Live(m_visibleUpgradeLevel);

    public bool IsVisibleForUser => VisibleState == ClientBuildingVisibleState.Visible;

    public bool IsVisible => IsVisibleForUser;

    public bool IsFogVisible => IsVisibleForUser;

    public bool IsCameraVisible => Live(true);

    public bool IsFogHidden => false;

    public bool IsFogDetected => false;

    public bool IsRendererVisible => Array.Exists(Live(Renderers), static renderer => renderer.WasSeen);

    public Renderer[] Renderers { get; private set; } = [];

    /// <summary>All nodes of the model that draw something or create an effect.</summary>
    public Transform[] OriginalVisualizators { get; private set; } = [];

    public int BandSize => ClientBuildingHelper.GetBandSize(Prototype);

    /// <summary>
    /// Ignores a dead building, a repeated state and the step from Invisible to Fogged, because a
    /// building that was never seen has left nothing to remember. Invisible, Fogged, Visible
    /// therefore goes straight from Invisible to Visible, while Undefined to Fogged is let through.
    /// </summary>
    public void SetFogVisible(ClientBuildingVisibleState visibleState)
    {
        CheckStates(State.Defunct, 0);
        SCDebug.Assert(visibleState != ClientBuildingVisibleState.Undefined);
        var isUndiscovered = visibleState == ClientBuildingVisibleState.Fogged && m_visibleState == ClientBuildingVisibleState.Invisible;
        if (!IsDead && !isUndiscovered && visibleState != m_visibleState)
            DoSetVisible(visibleState);
    }

    public void UpdateBuildingGhost(bool onlyActive)
    {
        // The old copies go first, since the assignment below would drop the last reference to
        // them.
        ClearGhostMeshes();
        m_ghostMeshes = BattlePrefabHelper.CreateBuildingGhost(Renderers, onlyActive);
    }

    /// <summary>The parts of the next level appear while it is being built.</summary>
    public void InitializeVisualizatorsAfterUpgrading() => InitializeVisualizators(Upgrading ? m_upgradeLevel + 1 : m_upgradeLevel, m_visibleState);

    protected override void OnCreated()
    {
        base.OnCreated();
        // A set, so that a node with both a renderer and a flash creator is listed once.
        var parts = new HashSet<Transform>();
        EmberUtils.AddChildrenByComponent<FlashPrefabCreator>(SceneObject, parts);
        Renderers = EmberUtils.AddChildrenByComponent<Renderer>(SceneObject, parts);
        OriginalVisualizators = [.. parts];
    }

    private void DoSetVisible(ClientBuildingVisibleState visibleState)
    {
        SCDebug.Assert(visibleState != ClientBuildingVisibleState.Undefined);
        var previous = m_visibleState;
        // Stored before the branches run, because Show, MayAnimate and IsVisible read the field
        // and not the parameter.
        m_visibleState = visibleState;
        switch (visibleState)
        {
            case ClientBuildingVisibleState.Invisible: Hide(); FullHide(); break;
            case ClientBuildingVisibleState.Fogged: BecomeFogged(previous); break;
            case ClientBuildingVisibleState.Visible: BecomeVisible(); break;
            default: SCDebug.Fail($"visibleState={visibleState}"); break;
        }
        // Asks for a sample, so a model that has just left sight still takes its pose before the
        // animation is switched off.
        DoAnimationEnabledChange(IsVisible);
        EmberUtils.SetActiveWidgets(m_visualizators, IsVisible);
        if (TrainerEngine != null)
            TrainerEngine.UnitAnchorGameObjectCache.SetActive(IsVisible);
        // A fogged building keeps its collider; a dead or undiscovered one has none that reacts.
        m_collider.Enabled = !IsDead && visibleState != ClientBuildingVisibleState.Invisible;
        m_eventExecutor.Execute(visibleState, static (IBuildingVisable part, ClientBuildingVisibleState state) => part.VisibleChanged(state));
    }

    private void BecomeFogged(ClientBuildingVisibleState previous)
    {
        ClearGhostMeshes();
        Show();
        FullShow();
        if (previous == ClientBuildingVisibleState.Undefined)
        {
            // Show leaves out the minimap entry in this mode unless the building is in sight, so
            // one that first appears fogged is added here.
            if (BattleStartModeHelper.IsOB)
                Minimap.BuildingAdd(this);
            // The ghost below is made from active renderers, so the parts must be on while it is
            // copied; DoSetVisible switches them off again afterwards.
            EmberUtils.SetActiveWidgets(m_visualizators, true);
        }
        UpdateBuildingGhost(true);
    }

    private void BecomeVisible()
    {
        ClearGhostMeshes();
        // A building last seen at level 1 and upgraded to 2 under the fog still shows level 1
        // until this step.
        if (m_upgradeLevel != m_visibleUpgradeLevel)
            ShowCurrentLevel();
        Show();
        FullShow();
    }

    private static GUIBattleMinimapRenderer Minimap => ClientBattleContext.Screen.MinimapRenderer;

    private void Show()
    {
        if (IsDead)
            return;
        RecalculateIndicators();
        if (IsVisible || !BattleStartModeHelper.IsOB)
            Minimap.BuildingAdd(this);
    }

    private void Hide()
    {
        HideHelper();
        ClientBattleContext.Selection.Remove(this);
        Minimap.BuildingRemove(this);
    }

    /// <summary>
    /// Apart from Hide because ForcedReset needs this much but leaves selection and minimap alone.
    /// </summary>
    private void HideHelper()
    {
        StartActionEffect(null);
        SetIndicators(ClientBuildingIndicators.None);
    }

    private void FullShow() => OccupyCells();

    private void FullHide()
    {
        ClearGhostMeshes();
        ReleaseCells();
    }

    private void ClearGhostMeshes()
    {
        EmberUtils.DestroyGameObjects(m_ghostMeshes);
        m_ghostMeshes = null;
    }

    private void ShowCurrentLevel()
    {
        m_visibleUpgradeLevel = m_upgradeLevel;
        InitializeVisualizators(m_upgradeLevel, ClientBuildingVisibleState.Visible);
    }

    /// <summary>
    /// A failing transformer is logged and m_visualizators keeps its earlier list, so Initiate or
    /// DoSetVisible can still run to the end.
    /// </summary>
    private void InitializeVisualizators(int level, ClientBuildingVisibleState visibleState)
    {
        try
        {
            m_visualizators = m_upgradeLevelTransformer.ToSetLevel(level, visibleState == ClientBuildingVisibleState.Visible);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    /// <summary>
    /// Shifts the materials from the colours of m_previousSide to those of m_side. Forget leaves
    /// m_previousSide alone, so a reused object still knows which colours its renderers carry from
    /// its earlier life.
    /// </summary>
    private void RecoloringRenderers()
    {
        SelectionMaterialChanger.Stop(this);
        var fraction = m_prototype.Category == BuildingType.BU_CATEGORY_QUEST || IsBadModel ? null : m_prototype.Fraction;
        foreach (var renderer in Renderers)
            BattleEmberUtils.HueRecoloringMaterial(m_previousSide, m_side, renderer, m_side.Appearance.BuildingHue, fraction);
        m_previousSide = m_side;
    }

    /// <summary>
    /// Raises for a destructed building. The flag turns a second call into a no-op, so going from
    /// Fogged to Visible doesn't enter the cells twice.
    /// </summary>
    private void OccupyCells()
    {
        CheckAlive();
        if (Has(State.CellOccupied))
            return;
        Set(State.CellOccupied, true);
        ChangeOccupationCells(static (cell, building) => cell.BuildingEnter(building), static (cell, building) => cell.BuildingBandEnter(building));
        m_eventExecutor.Execute(static (IEntityCellsOccupyable part) => part.ToOccupyCells());
    }

    /// <summary>
    /// Must also work on a destructed building, because Free gets here after Kill; hence Live and
    /// not CheckAlive.
    /// </summary>
    private void ReleaseCells()
    {
        if (!Live(Has(State.CellOccupied)))
            return;
        Set(State.CellOccupied, false);
        ChangeOccupationCells(static (cell, building) => cell.BuildingLeave(building), static (cell, building) => cell.BuildingBandLeave(building));
        m_eventExecutor.Execute(static (IEntityCellsOccupyable part) => part.ToReleaseCells());
    }

    /// <summary>The band is the ring of cells around those that the building covers.</summary>
    private void ChangeOccupationCells(BuildingOccupationCellDelegate footprint, BuildingOccupationCellDelegate band)
    {
        // For a building of 3 by 2 cells at (10, 20) with a band of 1, x runs from 9 to 13 and y
        // from 19 to 22: 20 cells, of which 6 get the footprint call and 14 the band call. Cells
        // outside the map are skipped.
        var covered = new Recti(m_cell.x, m_cell.y, m_prototype.W, m_prototype.H);
        var reach = BandSize;
        for (var y = covered.YMin - reach; y < covered.YMax + reach; y++)
            for (var x = covered.XMin - reach; x < covered.XMax + reach; x++)
                if (ClientBattleContext.Map.TryGetCell(new(x, y), out var cell))
                    (covered.Contains(x, y) ? footprint : band)(cell, this);
    }
}
