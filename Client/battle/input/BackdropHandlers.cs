using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>The field takes no input.</summary>
public class GHEmpty : AbstractGestureHandler;

/// <summary>A touch on the field lets go of the selected building, and the next handler takes it as its own.</summary>
public class GHBuildingSelected : GHAbstractCameraControl
{
    public override void OnShortTapBegan(Gesture gesture)
    {
        if (IsRestOfDoubleTap(gesture))
            return;
        base.OnShortTapBegan(gesture);
        Selection.ClearSelection();
        if (GestureManager.ActiveGestureHandler != this)
            GestureManager.ActiveGestureHandler!.OnShortTapBegan(gesture);
    }

    public override void OnTapEnded(Gesture gesture)
    {
        base.OnTapEnded(gesture);
        if (!IsRestOfDoubleTap(gesture))
            GestureManager.ActiveGestureHandler = Handlers.Empty;
    }

    /// <summary>Its first tap has selected the building.</summary>
    private static bool IsRestOfDoubleTap(Gesture gesture) => gesture.TapCount > 1;
}

/// <summary>While a list is open the camera can be moved; a tap on the field closes the list.</summary>
public class GHBuildingList : GHAbstractCameraControl
{
    private bool m_dragged;

    public override void OnShortTapBegan(Gesture gesture)
    {
        base.OnShortTapBegan(gesture);
        m_dragged = false;
    }

    public override void OnTapDrag(Gesture gesture)
    {
        base.OnTapDrag(gesture);
        m_dragged = true;
    }

    public override void OnTapEnded(Gesture gesture)
    {
        base.OnTapEnded(gesture);
        if (!m_dragged)
            LeaveMode();
    }
}
