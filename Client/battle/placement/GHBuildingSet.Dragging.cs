/*
 * Moves the ghost by touch and slides it back onto the grid. OnShortTapBegan notes the finger and
 * whether it hit the ghost, OnTapDrag moves a grabbed ghost, and OnTapEnded settles the cell,
 * starts the slide and may confirm. OnUpdate advances the slide and keeps the ghost under the
 * finger while the camera mover is at work. All movement ends in PutAt, which needs a living
 * ghost.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

// The ghost is dragged, sent to a tap beside it, or confirmed by a tap on it. Other gestures move the camera.
public partial class GHBuildingSet
{
    private const float ReturnToGridTime = 100;

    private readonly InputCameraMover m_cameraMover = new();
    private int m_buildingFingerId = NoFinger;
    private bool m_isGrabbed;

    /// <summary>Where the middle of the origin cell is shown; it follows the finger smoothly.</summary>
    private Vector3 m_cellPosition;

    /// <summary>
    /// Serves as the start of a drag and, after StartSnap, as the start of the slide.
    /// </summary>
    private Vector3 m_begunCellPosition;
    private Vector3 m_begunPosition;

    /// <summary>Set while the ghost slides onto its cell.</summary>
    private long? m_snapStartTime;

    private Vector3 CellCenter => BattleMap3DUtils.CellToCenterCellWorldPoint(LocatedCell);

    public override void OnShortTapBegan(Gesture gesture)
    {
        ReleaseFingers();
        if (m_ghost == null || GestureManager.GestureCount > 1)
        {
            base.OnShortTapBegan(gesture);
            return;
        }
        // Ends a slide still running, so the drag starts from the cell's centre.
        PutOnCell();
        (m_buildingFingerId, m_isGrabbed) = (gesture.FingerId, m_ghost.IsHit(gesture.Position));
        (m_begunPosition, m_begunCellPosition) = (SurfaceAt(gesture.Position), m_cellPosition);
    }

    public override void OnTapDrag(Gesture gesture)
    {
        if (!m_isGrabbed || gesture.FingerId != m_buildingFingerId)
        {
            // Releasing also forgets the finger, so when it lifts after moving the camera,
            // OnTapEnded does not move the building.
            ReleaseFingers();
            base.OnTapDrag(gesture);
        }
        else if (!m_cameraMover.OnTapDrag(gesture))
            DragTo(gesture.Position);
    }

    public override void OnTapEnded(Gesture gesture)
    {
        if (gesture.FingerId != m_buildingFingerId || GestureManager.GestureCount > 0)
        {
            ReleaseFingers();
            base.OnTapEnded(gesture);
            return;
        }
        // Read before ReleaseFingers, which clears m_isGrabbed.
        var isConfirmed = m_isGrabbed && gesture.FingerWasWithinSpots;
        LocatedCell = m_isGrabbed ? Suggest(LocatedCell) : FreeCellNear(gesture.Position);
        ReleaseFingers();
        StartSnap();
        Play(AudioFile.BattleGUI.ItemIntBuildingMove);
        if (isConfirmed)
            ButtonOkClick();
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        ReleaseFingers();
        base.OnTapCanceled(gesture);
    }

    protected override void OnUpdate()
    {
        // The fraction of ReturnToGridTime that has passed: 40 milliseconds give 0.4.
        if (m_snapStartTime is { } start)
            Snap((Utils.GetMilliTicks() - start) / ReturnToGridTime);
        // While the camera moves, even a resting finger points at new ground, so the drag is
        // repeated.
        if (m_cameraMover.Update())
            DragTo(m_cameraMover.GesturePosition);
    }

    private void ReleaseFingers()
    {
        if (m_isGrabbed)
            StartSnap();
        (m_buildingFingerId, m_isGrabbed) = (NoFinger, false);
        m_cameraMover.Stop();
    }

    private void DragTo(Vector2 screenPoint)
    {
        // Adds the finger's way since the touch, which keeps the grip: a cell begun at x 5.5 and a
        // finger going from 6 to 8 give 7.5.
        PutAt(m_begunCellPosition + SurfaceAt(screenPoint) - m_begunPosition);
        LocatedCell = CellOf(m_cellPosition);
    }

    private void StartSnap() => (m_snapStartTime, m_begunCellPosition) = (Utils.GetMilliTicks(), m_cellPosition);

    private void Snap(float progress)
    {
        if (progress < 1)
            PutAt(Vector3.Lerp(m_begunCellPosition, CellCenter, progress));
        else
            PutOnCell();
    }

    private void PutOnCell()
    {
        m_snapStartTime = null;
        PutAt(CellCenter);
    }

    private void PutAt(Vector3 cellPosition)
    {
        // The height is taken at the footprint's middle, where the model stands. m_cellPosition
        // keeps the origin cell's x and z and only borrows that height.
        var ground = BattleMap3DUtils.GetPointOnSurfaceFast(cellPosition + Offset);
        m_ghost!.Transform.Position = ground;
        m_cellPosition = cellPosition with { Y = ground.Y };
    }
}
