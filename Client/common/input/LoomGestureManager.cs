/*
 * Turns press, drag and scroll messages into calls of the base class, with the id, place and
 * button read from Pointer during the message. OnPress files the gesture id from GestureBegan
 * under the pointer's id, OnDrag looks it up, and the release removes it. Messages out of order
 * are reported, and recognition goes on.
 */
namespace com.stonecrow.common.input;

/// <summary>Recognises the gestures of the fingers and mouse buttons that the interface leaves to this object.</summary>
public abstract class LoomGestureManager : AbstractGestureManager
{
    private const int LeftButtonId = -1, RightButtonId = -2, MiddleButtonId = -3;

    private readonly Dictionary<int, int> m_idsMap = new(GestureCountMax);

    private static InvokeEvents Events => GetInvokeEventsByTouchId(Pointer.CurrentId);
    private static MouseButton Button => LoomMouseIdToEmberMouseId(Pointer.CurrentId);

    /// <summary>
    /// Ids from 0 up raise tap events only, -1 raises both kinds, and the other negative ids raise
    /// mouse events only.
    /// </summary>
    private static InvokeEvents GetInvokeEventsByTouchId(int touchId) =>
        touchId >= 0 ? InvokeEvents.Gesture : touchId == LeftButtonId ? InvokeEvents.GestureAndMouse : InvokeEvents.Mouse;

    private static MouseButton LoomMouseIdToEmberMouseId(int touchId) =>
        touchId == RightButtonId ? MouseButton.Right : touchId == MiddleButtonId ? MouseButton.Middle : MouseButton.Left;

    private static void ReportDisorder(string problem)
    {
        var message = $"{problem} (touchId = {Pointer.CurrentId})";
        SCDebug.Error(message, problem);
        CrashReporter.ReportException("GestureManager", message, Environment.StackTrace);
    }

    private void OnPress(bool isDown)
    {
        var touchId = Pointer.CurrentId;
        // A press should find no entry and a release should find one, so wasDown == isDown catches
        // both breaches. A second press without a release first ends the old gesture, which would
        // otherwise stay open in the base class.
        var wasDown = m_idsMap.Remove(touchId, out var id);
        if (wasDown)
            GestureEnded(id, Pointer.Position, Events, Button);
        if (wasDown == isDown)
            ReportDisorder(isDown ? "Finger is pressed without releasing" : "Finger is released, but has not been pressed");
        if (isDown)
            m_idsMap[touchId] = GestureBegan(Pointer.Position, Events, Button);
    }

    private void OnDrag()
    {
        if (m_idsMap.TryGetValue(Pointer.CurrentId, out var id))
            GestureDrag(id, Pointer.Position, Events, Button);
        else
            ReportDisorder("Finger is pressed without mouseDown");
    }

    private void OnScroll(float delta) => OnMouseWhell(Pointer.Position, delta);
}
