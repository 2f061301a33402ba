/*
 * Shows the state of a placement as tiles, in four sets of marks. Three sets hang under one node
 * that follows the ghost, so their tiles are placed by offset from the origin cell; the tiles for
 * empty cells have a node of their own, which does not move with it. PlacementRules decides what a
 * cell is worth, and the code here turns the answer into Put calls followed by Show.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>The tiles of a placement: under and around the ghost, on all cells where it could stand, and on those that it would connect.</summary>
internal sealed class PlacementMarks
{
    private const int CoverageRadiusMax = 6000;

    private readonly Transform m_parentCellActions = AddNode("Cell Actions");
    /// <summary>
    /// Filled in the constructor, because a field initializer can't read m_parentCellActions,
    /// another field of the instance.
    /// </summary>
    private readonly CellMarks m_freeCellActions, m_occupiedCellActions, m_constrCellActions;
    private readonly CellMarks m_emptyCellActions = new(Prefabs.CellEmpty, AddNode("Empty Cell Actions"));

    public PlacementMarks()
    {
        m_freeCellActions = new CellMarks(Prefabs.CellFree, m_parentCellActions);
        m_occupiedCellActions = new CellMarks(Prefabs.CellOccupied, m_parentCellActions);
        m_constrCellActions = new CellMarks(Prefabs.CellConstr, m_parentCellActions);
    }

    /// <param name="position">Where the origin cell is shown: off the grid while it is dragged.</param>
    public void UpdateCellActions(PlacementRules rules, Point2i origin, Vector3 position)
    {
        m_parentCellActions.LocalPosition = position;
        // The status is asked for the origin cell, while the tiles follow position, so a ghost
        // between two cells shows the verdict on its origin. Disconnected cells get the occupied
        // tile as well.
        foreach (var check in rules.Cells)
            (rules.GetCellStatus(origin, check) == BuildCellStatus.Free ? m_freeCellActions : m_occupiedCellActions)
                .Put(BattleMap3DUtils.CellToCellWorldPoint(check.Offset));
        m_freeCellActions.Show();
        m_occupiedCellActions.Show();
    }

    public void UpdateCellEmptyActions(PlacementRules rules) => m_emptyCellActions.UpdateAllEmptyCells(rules.CellEmptyMask, rules.Area.Cells);

    public void UpdateBuildingConstrCoverage(BuildingType prototype, PlacementRules rules)
    {
        var radius = ConstructionArea.RadiusOf(prototype);
        // Returns before a mark is put. A radius of exactly 6000 still passes.
        if (radius > CoverageRadiusMax)
        {
            SCDebug.Error("GHBuildingSet.UpdateBuildingConstrCoverage::radius is too big", new ClientEventPairList { { CEParamNameI.Radius, radius } });
            return;
        }
        // Cells that the placement itself checks are left out, since they already carry a free or
        // occupied tile.
        foreach (var offset in ConstructionArea.Reach(prototype, radius).Except(rules.Cells.Select(check => check.Offset)))
            m_constrCellActions.Put(BattleMap3DUtils.CellToCellWorldPoint(offset));
        m_constrCellActions.Show();
    }

    public void PlayTweenForFreeCells()
    {
        foreach (var mark in m_freeCellActions.Shown)
            EmberUtils.ResetAndPlayTweener(mark.GetComponentInChildren<Tween>()!, true);
    }

    public void ResetCellActions()
    {
        foreach (var marks in (CellMarks[])[m_freeCellActions, m_occupiedCellActions, m_constrCellActions, m_emptyCellActions])
            marks.Hide();
    }

    private static Transform AddNode(string name)
    {
        var node = new SceneObject(name).Transform;
        node.SetParent(Screen.NewBuildingNode, false);
        return node;
    }
}
