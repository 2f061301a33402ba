/*
 * Lets the player draw a rectangle or a free polygon with one finger and selects the own units
 * inside. The base class follows the finger from OnShortTapBegan through OnTapDrag to OnTapEnded
 * and calls Begin, Extend and Finish, which the two subclasses pass on to a renderer in the HUD.
 * That renderer holds the shape, and Finish hands its screen outline to EntitySelectionHelper.
 * When the camera mover shifts the view, FollowCamera has the points worked out anew.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>One finger draws a shape; when it is lifted, the units inside are selected and the mode ends.</summary>
public abstract class GHAbstractSelectionShape : AbstractGestureHandler
{
    private readonly InputCameraMover m_cameraMover = new();
    /// <summary>
    /// Null while nothing is drawn. Events of other fingers are told apart by it and ignored.
    /// </summary>
    private int? m_fingerId;

    public override void OnStop()
    {
        Release();
        base.OnStop();
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        if (m_fingerId != null || GestureManager.GestureCount != 1)
            return;
        m_fingerId = gesture.FingerId;
        // When replacing, the old selection goes as soon as drawing begins, not when the finger is
        // lifted.
        if (Selection.SelectionMode == UnitSelectionMode.Replace)
            Selection.ClearSelection();
        Begin(gesture);
    }

    public override void OnTapDrag(Gesture gesture)
    {
        if (gesture.FingerId != m_fingerId)
            return;
        m_cameraMover.OnTapDrag(gesture);
        Extend(gesture.Position);
    }

    public override void OnTapEnded(Gesture gesture)
    {
        if (gesture.FingerId != m_fingerId)
            return;
        Release();
        // Needs the shape and the selection mode, so it comes before LeaveMode and before the mode
        // is put back to Replace.
        Finish(gesture.Position, Selection.SelectionMode == UnitSelectionMode.Add);
        LeaveMode();
        Selection.SelectionMode = UnitSelectionMode.Replace;
    }

    /// <summary>
    /// A cancelled gesture counts as a lifted finger: what was drawn so far is still selected.
    /// </summary>
    public override void OnTapCanceled(Gesture gesture) => OnTapEnded(gesture);

    /// <summary>
    /// The camera may move while the finger rests, so this can't be left to OnTapDrag.
    /// </summary>
    protected override void OnUpdate()
    {
        if (m_cameraMover.Update())
            FollowCamera();
    }

    protected abstract void Begin(Gesture gesture);

    protected abstract void Extend(Vector2 point);

    /// <summary>Keeps what is drawn on the ground on which it was drawn.</summary>
    protected abstract void FollowCamera();

    protected abstract void Finish(Vector2 point, bool add);

    private void Release()
    {
        m_fingerId = null;
        m_cameraMover.Stop();
    }
}

public class GHSelectionRectangle : GHAbstractSelectionShape
{
    private SelectRectangleActivationWay m_activationWay;

    private static BattleSelectionRectangleRenderer Shape => GUI2D.SelectionRectangle;

    public void SetSelectRectangleActivationWay(SelectRectangleActivationWay way) => m_activationWay = way;

    public override void OnStop()
    {
        Shape.Close();
        base.OnStop();
    }

    protected override void Begin(Gesture gesture)
    {
        Shape.Clear();
        Shape.SetStartPoint(gesture.OriginalPosition);
    }

    protected override void Extend(Vector2 point) => Shape.SetEndPoint(point);

    protected override void FollowCamera() => Shape.RecalculatePoints();

    protected override void Finish(Vector2 point, bool add)
    {
        SetUIStatistics();
        // The end point has to be set before the rectangle is read. After a tap without a drag the
        // rectangle is tiny, and EntitySelectionHelper then looks for a single unit first.
        Extend(point);
        if (add)
            EntitySelectionHelper.AddSelectUnitsByRectangle(Shape.SelectionScreenRect);
        else
            EntitySelectionHelper.SelectUnitsByRectangle(Shape.SelectionScreenRect);
        Shape.Hide();
    }

    private void SetUIStatistics()
    {
        switch (m_activationWay)
        {
            case SelectRectangleActivationWay.LongTap: Counters.IncrementSelectionLongTapCount(); break;
            case SelectRectangleActivationWay.TapDrag: Counters.IncrementSelectionTapDragCount(); break;
            case SelectRectangleActivationWay.Button: Counters.IncrementSelectionRectangleCount(); break;
        }
    }
}

public class GHSelectionPolygon : GHAbstractSelectionShape
{
    private const float PixelsPerCorner = 40;

    private Vector2 m_lastPoint;

    private static BattleSelectionPolygonRenderer Shape => GUI2D.SelectionPolygon;

    public override void OnStop()
    {
        Shape.Close();
        base.OnStop();
    }

    protected override void Begin(Gesture gesture)
    {
        Shape.Clear();
        // Sets m_lastPoint, so that Extend measures from this shape and not from the last corner
        // of the one before.
        AddCorner(gesture.Position);
        Extend(gesture.Position);
    }

    protected override void Extend(Vector2 point)
    {
        // With a corner at (0, 0), a finger at (30, 0) moves just the loose end, and one at (45,
        // 0) fixes a new corner.
        if (Vector2.Distance(point, m_lastPoint) > PixelsPerCorner)
            AddCorner(point);
        Shape.SetCurrentPoint(point);
    }

    protected override void FollowCamera() => Shape.RecalculatePoints();

    protected override void Finish(Vector2 point, bool add)
    {
        Counters.IncrementSelectionPolygonCount();
        if (add)
            EntitySelectionHelper.AddSelectUnitsByPolygon(Shape.SelectionScreenPolygon);
        else
            EntitySelectionHelper.SelectUnitsByPolygon(Shape.SelectionScreenPolygon);
        Shape.Hide();
    }

    private void AddCorner(Vector2 point)
    {
        m_lastPoint = point;
        Shape.AddPoint(point);
    }
}
