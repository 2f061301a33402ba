/*
 * Turns taps on the field into move orders that give one selected unit a cell of its own. OnStart
 * creates the manager of waiting units; a tap asks it for the nearest fitting unit and records
 * unit, cell and mark in m_unitTargetPositions. OnUpdate refreshes the manager, passes its mask to
 * the grid and leaves the mode when nobody waits or the selection is empty. OnStop lets the marks
 * finish and empties the list.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Every tap sends one more of the selected units to a cell of its own; the mode ends with the last.</summary>
public class GHUnitTakePositions : GHAbstractClickHandler
{
    private readonly List<UnitTargetPosition> m_unitTargetPositions = [];
    private int m_currentCellMask;

    private readonly record struct UnitTargetPosition(Point2i Cell, ClientEntityReference Unit, PointTakePositionAction Action);

    /// <summary>There while the mode lasts.</summary>
    public UnitTakePositionsManager? UnitTakePositionsManager { get; private set; }

    public override void OnStart()
    {
        base.OnStart();
        UnitTakePositionsManager = new UnitTakePositionsManager();
        Screen.GridDrawer.Initialize(Prefabs.CellEmpty);
    }

    public override void OnStop()
    {
        Screen.GridDrawer.Clear();
        UnitTakePositionsManager = null;
        // Finish lets the marks linger and play their hide clip after the mode is over.
        m_unitTargetPositions.ForEach(position => position.Action.Finish());
        m_unitTargetPositions.Clear();
        base.OnStop();
    }

    protected override void OnUpdate()
    {
        if (UnitTakePositionsManager is not { } manager)
            return;
        if (Selection.SelectedUnits.Count == 0 || manager.NotSendedUnitsCount == 0)
        {
            LeaveMode();
            return;
        }
        manager.Update();
        // The second argument is true only when the mask differs from that of the previous update.
        Screen.GridDrawer.UpdateDrawer(manager.CellsMask, manager.CellsMask != m_currentCellMask);
        m_currentCellMask = manager.CellsMask;
        FreeCellOfFallen();
    }

    protected override void OnBattleMapClick(Gesture gesture)
    {
        var cell = CellOf(SurfaceAt(gesture.Position));
        if (!Map.IsValidCell(cell))
            return;
        // A taken cell is refused before the manager is asked, so no waiting unit is used up on
        // it.
        var unit = IsCellTargeted(cell) ? null : UnitTakePositionsManager!.SendNearestUnitToCell(cell);
        if (unit != null)
            m_unitTargetPositions.Add(new UnitTargetPosition(cell, unit.EntityReference, PointTakePositionAction.ShowStartAndIdle(CenterOf(cell))));
        else
            Effects.CreateAction(Prefabs.PointTakePositionInvalid, CenterOf(cell));
    }

    private bool IsCellTargeted(Point2i cell) => m_unitTargetPositions.Exists(position => position.Cell == cell);

    /// <summary>
    /// Frees at most one cell per update, so three units lost together take three updates. Once
    /// freed, the cell can be tapped again for another unit.
    /// </summary>
    private void FreeCellOfFallen()
    {
        var index = m_unitTargetPositions.FindIndex(static position => !position.Unit.TryGetEntity<ClientUnit>(out var unit) || unit.IsDead);
        if (index < 0)
            return;
        m_unitTargetPositions[index].Action.Finish();
        m_unitTargetPositions.RemoveAt(index);
    }
}
