/*
 * Redraws the marks on free cells only when the visible cells have changed or the caller forces
 * it, so a new mask alone needs forceUpdate; Initialize must come before UpdateDrawer.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Marks the free cells in view.</summary>
public class BattleGridDrawer : SceneComponent
{
    private const int Never = -1;

    private CellMarks? m_cellsEmpty;
    private int m_visibleRectVersion = Never;

    public void Initialize(SceneObject cellPrefab) => m_cellsEmpty ??= new CellMarks(cellPrefab, Transform);

    /// <param name="cellMask">The bits that make a cell unavailable.</param>
    public void UpdateDrawer(int cellMask, bool forceUpdate)
    {
        if (!forceUpdate && m_visibleRectVersion == FieldCamera.VisibleVersion)
            return;
        m_visibleRectVersion = FieldCamera.VisibleVersion;
        m_cellsEmpty!.UpdateAllEmptyCells(cellMask);
    }

    public void Clear()
    {
        m_cellsEmpty?.Hide();
        // Makes the next UpdateDrawer draw again even if the view has not moved.
        m_visibleRectVersion = Never;
    }
}
