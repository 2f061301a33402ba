/*
 * Scrolls the camera at a steady speed while a dragging finger is within 30 pixels of the screen's
 * edge. OnTapDrag sets the direction and the start, and Update, called repeatedly, computes the
 * position from the time elapsed since then, so the frame rate doesn't matter. Leaving the edge or
 * calling Stop ends it.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Slides the camera while a finger drags something at the edge of the screen.</summary>
public class InputCameraMover
{
    private const int MovableEdgeSize = 30;
    private const float CameraMoveSpeed = 6;

    private bool m_cameraMoveEnabled;
    private Vector3 m_begunCameraPosition;
    private Vector3 m_cameraOffset;
    private long m_startTime;

    public Vector2 GesturePosition { get; private set; }

    /// <summary>True while the finger is at an edge.</summary>
    public bool OnTapDrag(Gesture gesture)
    {
        var way = new Vector3(SpeedAt(gesture.Position.X, Display.Width), 0, SpeedAt(gesture.Position.Y, Display.Height));
        if (way == Vector3.Zero)
        {
            Stop();
            return false;
        }
        // Turns the screen's directions into those of the ground, so the right edge leads to the
        // right of the view however the camera is turned.
        var velocity = Vector3.Transform(way, BattleMap3DUtils.Orientate(FieldCamera.RotationY));
        // A new direction needs a new start. Otherwise, after two seconds to the right, moving
        // into a corner would add 12 units of the other direction at once.
        if (!m_cameraMoveEnabled || velocity != m_cameraOffset)
            (m_startTime, m_begunCameraPosition, m_cameraOffset) = (Utils.GetMilliTicks(), FieldCamera.Position, velocity);
        GesturePosition = gesture.Position;
        m_cameraMoveEnabled = true;
        return true;
    }

    /// <summary>True when it has moved the camera.</summary>
    public bool Update()
    {
        if (m_cameraMoveEnabled)
            FieldCamera.TranslateTo(m_begunCameraPosition + m_cameraOffset * (Utils.GetMilliTicks() - m_startTime) / Utils.MillisecondsPerSecond);
        return m_cameraMoveEnabled;
    }

    public void Stop() => m_cameraMoveEnabled = false;

    private static float SpeedAt(float place, int size) => place < MovableEdgeSize ? -CameraMoveSpeed : place > size - MovableEdgeSize ? CameraMoveSpeed : 0;
}
