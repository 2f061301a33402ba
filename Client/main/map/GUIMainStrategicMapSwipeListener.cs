/*
 * Turns a horizontal press and drag into a change between the left and the right part of the map.
 * The base class runs a small state machine in OnUpdate and hands the distance from the start of
 * the press to Follow. The listener decides there whether the distance is enough, flips m_goRight
 * and sends the camera to ActualViewportPosition, which is computed from that flag. The same flag
 * is set when a region is brought into view.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

public enum SwipeGestureState { NotEnabled, WaitForGesture, OnGesture }

/// <summary>Follows a press, anywhere on the screen, to the left and right.</summary>
public abstract class HorizontalSwipe : SceneComponent
{
    protected SwipeGestureState m_state;

    private float m_mousePosOnGestureStart;
    private bool m_allowedToSwipe = true;

    /// <summary>
    /// Stops new gestures from beginning; one that is under way goes on.
    /// </summary>
    public void AllowedToSwipe(bool allowed) => m_allowedToSwipe = allowed;

    protected abstract void Follow(float pixels, bool isReleased);

    protected override void OnEnabled() => m_state = SwipeGestureState.WaitForGesture;

    protected override void OnDisabled() => m_state = SwipeGestureState.NotEnabled;

    protected override void OnUpdate()
    {
        if (m_state == SwipeGestureState.WaitForGesture && m_allowedToSwipe && Input.MouseDown(0))
            (m_state, m_mousePosOnGestureStart) = (SwipeGestureState.OnGesture, Input.MousePosition.X);
        if (m_state != SwipeGestureState.OnGesture)
            return;
        var isReleased = !Input.MouseHeld(0);
        // Set before Follow, so that Follow has the last word on the state.
        if (isReleased)
            m_state = SwipeGestureState.WaitForGesture;
        Follow(Input.MousePosition.X - m_mousePosOnGestureStart, isReleased);
    }
}

/// <summary>The map is wider than the screen: a swipe changes between its left and its right part. It stands on the map's object.</summary>
public sealed class GUIMainStrategicMapSwipeListener : HorizontalSwipe
{
    private const float HalfMapWidth = 1.6f, HalfMapHeight = 0.675f, SwipePixels = 20;

    [FromTemplate] private GUIMainStrategicMapWindow m_mapWindow = null!;
    [FromTemplate] private WorldScaled m_world = null!;

    private bool m_goRight;

    public Vector3 ActualViewportPosition
    {
        get
        {
            m_world.Fit();
            // How far the camera may move aside before the map's edge comes into view. At 1920 by
            // 1080 half the screen is 0.675 * 16 / 9 = 1.2 wide, which leaves 1.6 - 1.2 = 0.4.
            // From 2560 by 1080 on the whole width fits, and the result stays 0.
            var delta = Math.Max(0, HalfMapWidth - HalfMapHeight * Display.Width / Display.Height);
            return Anchor + new Vector3(m_goRight ? delta : -delta, 0, 0);
        }
    }

    private Vector3 Anchor => m_mapWindow.MapPanel.CameraAnchor.Transform.Position;

    public void TranslateToMapViewpoint() => m_mapWindow.MapCamera.TranslateTo(ActualViewportPosition);

    public void TranslateToMapViewpointSlowly() => m_mapWindow.MapCamera.TranslateToSlowly(ActualViewportPosition);

    /// <summary>So that the right panel doesn't cover the place.</summary>
    public void BringIntoView(Vector3 place)
    {
        // The border lies 1.6 / 8 = 0.2 left of the anchor: a place at -0.1 gets the right part,
        // one at -0.3 the left.
        m_goRight = place.X > Anchor.X - HalfMapWidth / 8;
        TranslateToMapViewpointSlowly();
    }

    /// <summary>
    /// The offset depends on the screen's proportions, so a new size needs a new position.
    /// </summary>
    protected override void OnCreated() => Display.Resized += TranslateToMapViewpoint;

    protected override void OnDestroyed() => Display.Resized -= TranslateToMapViewpoint;

    protected override void Follow(float pixels, bool isReleased)
    {
        // The finger pulls the map: from the right part a move of more than 20 pixels to the right
        // leads to the left part, and the other way round. Going back to WaitForGesture ends the
        // gesture, so one press changes the part once at most.
        if ((m_goRight ? pixels : -pixels) <= SwipePixels)
            return;
        (m_goRight, m_state) = (!m_goRight, SwipeGestureState.WaitForGesture);
        m_mapWindow.MapCamera.SwipeTo(ActualViewportPosition);
    }
}
