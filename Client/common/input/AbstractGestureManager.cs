/*
 * Turns presses, moves and releases, which subclasses report through GestureBegan, GestureDrag and
 * GestureEnded, into virtual tap and mouse callbacks. The id that GestureBegan returns must be
 * passed to the later calls for that press, and is valid until GestureEnded. OnUpdate looks
 * through the held gestures and starts long taps. Open gestures are struct values in m_gestures,
 * so a changed copy counts only once SetGesture has stored it. State is stored before the
 * callbacks run, so a listener that throws doesn't undo it.
 */
namespace com.stonecrow.common.input;

/// <summary>Makes taps, long taps and drags of presses and moves. What a listener throws is logged, and recognition goes on.</summary>
public abstract class AbstractGestureManager : SceneComponent
{
    public enum InvokeEvents : byte { Gesture, Mouse, GestureAndMouse }

    public const int GestureCountMax = 50;
    public const MouseButton UnknownMouseButton = (MouseButton)255;

    private const string InvalidFinger = "GestureManager::Invalid fingerId";

    // Radii in inches, durations in milliseconds.
    [FromTemplate] private float m_dragSpotRadius = 0.08f;
    [FromTemplate] private float m_doubleTapSpotRadius = 0.15f;
    [FromTemplate] private int m_longTapDuration = 350;
    [FromTemplate] private int m_doubleTapDuration = 250;

    private readonly Dictionary<int, Gesture> m_gestures = new(GestureCountMax);
    private readonly List<int> m_tempFingers = [];
    /// <summary>
    /// Time and place are those of the last release; the count is that of the last press, or 0 once
    /// a press has become a drag.
    /// </summary>
    private int m_prevShortTapTime;
    private int m_prevShortTapCount;
    private Vector2 m_prevShortTapPosition;

    public float DragSpotRadiusInPixels { get; private set; } = 10;
    public float DoubleTapSpotRadiusInPixels { get; private set; } = 10;
    public int LongTapDuration => m_longTapDuration;
    public int DoubleTapDuration => m_doubleTapDuration;

    /// <summary>A gesture counts already in the event of its beginning, and no longer in that of its end.</summary>
    public int GestureCount => m_gestures.Count;

    public Gesture[] Gestures => [.. m_gestures.Values];

    /// <summary>
    /// Takes the lowest free id: with 0 and 2 in use, the new gesture gets 1. The id is written
    /// into the struct before it is stored, and through ref the caller's copy has it too.
    /// </summary>
    public int AddGesture(ref Gesture gesture)
    {
        const string Exceeded = "GestureManager::Exceeded the maximum number of gestures";
        for (var id = 0; id < GestureCountMax; id++)
        {
            if (m_gestures.ContainsKey(id))
                continue;
            gesture.FingerId = id;
            m_gestures.Add(id, gesture);
            return id;
        }
        throw new GestureManagerException($"{Exceeded} ({GestureCountMax})", Exceeded);
    }

    public void RemoveGesture(int fingerId)
    {
        if (!m_gestures.Remove(fingerId))
            throw new GestureManagerException($"{InvalidFinger} (fingerId={fingerId})", InvalidFinger);
    }

    public Gesture GetGesture(int fingerId) => m_gestures.TryGetValue(fingerId, out var gesture)
        ? gesture
        : throw new GestureManagerException($"{InvalidFinger} (fingerId={fingerId}){Environment.StackTrace}", InvalidFinger);

    public void SetGesture(int fingerId, Gesture gesture)
    {
        if (fingerId is < 0 or >= GestureCountMax)
            throw new GestureManagerException($"{InvalidFinger} (fingerId={fingerId}, GestureCountMax={GestureCountMax}){Environment.StackTrace}",
                InvalidFinger);
        m_gestures[fingerId] = gesture;
    }

    public int GestureBegan(Vector2 position, InvokeEvents invokeEvents, MouseButton button)
    {
        var now = Utils.GetMilliTicksInt();
        // The pause runs from the last release to this press. With 250 ms allowed, a release at
        // 1000 and a press nearby at 1200 raise the count from 1 to 2, while a press at 1251
        // starts again at 1. After a drag the count is 0, so the next press gets 1 either way.
        var continuesSeries = now - m_prevShortTapTime <= m_doubleTapDuration
            && Vector2.Distance(position, m_prevShortTapPosition) <= DoubleTapSpotRadiusInPixels;
        m_prevShortTapCount = continuesSeries ? m_prevShortTapCount + 1 : 1;
        // Phase isn't set, since its default is Began.
        var gesture = new Gesture
        {
            Position = position,
            OriginalPosition = position,
            FingerWasWithinSpots = true,
            TapCount = m_prevShortTapCount,
            OriginalTime = now,
            invokeEvents = invokeEvents,
        };
        var id = AddGesture(ref gesture);
        Raise(gesture, invokeEvents, button, "GestureManager.GestureBegan()");
        return id;
    }

    public void GestureDrag(int fingerId, Vector2 position, InvokeEvents invokeEvents, MouseButton button)
    {
        var gesture = GetGesture(fingerId);
        if (gesture.FingerWasWithinSpots)
        {
            // Small moves are dropped without storing the position, so the first drag step covers
            // the whole way from the press. With a radius of 10, a press at x = 100 and a move to
            // 106 raise nothing; a move to 112 then gives a DeltaPosition of 12.
            if (Vector2.Distance(position, gesture.OriginalPosition) <= DragSpotRadiusInPixels)
                return;
            m_prevShortTapCount = 0;
        }
        else if (position == gesture.Position)
            return;
        // Leaving the spot is final, even if the finger comes back, and rules out a later long
        // tap.
        gesture = gesture with { Phase = GesturePhase.Drag, DeltaPosition = position - gesture.Position, Position = position, FingerWasWithinSpots = false };
        SetGesture(fingerId, gesture);
        Raise(gesture, invokeEvents, button, "GestureManager.GestureDrag()");
    }

    public void GestureEnded(int fingerId, Vector2 position, InvokeEvents invokeEvents, MouseButton button)
    {
        // Comes first, as it throws for an unknown id before the tap series is touched.
        var gesture = GetGesture(fingerId);
        m_prevShortTapTime = Utils.GetMilliTicksInt();
        m_prevShortTapPosition = position;
        RemoveGesture(fingerId);
        Raise(gesture with { Phase = GesturePhase.Ended, Position = position }, invokeEvents, button, "GestureManager.GestureEnded()");
    }

    protected override void OnCreated()
    {
        // Until this runs, both radii are 10 pixels. With the default fields, 160 dpi gives 12.8
        // and 24. An override must call this one to get them.
        var dpi = GUIUtils.GetTargetDpi();
        DragSpotRadiusInPixels = dpi * m_dragSpotRadius;
        DoubleTapSpotRadiusInPixels = dpi * m_doubleTapSpotRadius;
    }

    protected override void OnUpdate()
    {
        var now = Utils.GetMilliTicksInt();
        // Two passes, because a listener may begin gestures, and an enumeration of the dictionary
        // doesn't survive an addition. The limit must be exceeded: 350 ms isn't enough, 351 is.
        m_tempFingers.Clear();
        foreach (var gesture in m_gestures.Values)
            if (gesture.FingerWasWithinSpots && !gesture.IsLongTap && now - gesture.OriginalTime > m_longTapDuration)
                m_tempFingers.Add(gesture.FingerId);
        foreach (var fingerId in m_tempFingers)
            BeginLongTap(fingerId);
    }

    protected virtual void OnShortTapBegan(Gesture gesture) { }

    protected virtual void OnLongTapBegan(Gesture gesture) { }

    protected virtual void OnTapDrag(Gesture gesture) { }

    protected virtual void OnTapEnded(Gesture gesture) { }

    protected virtual void OnTapCanceled(Gesture gesture) { }

    protected virtual void OnMouseBegan(Gesture gesture, MouseButton button) { }

    protected virtual void OnMouseMove(Gesture gesture, MouseButton button) { }

    protected virtual void OnMouseEnded(Gesture gesture, MouseButton button) { }

    protected virtual void OnMouseWhell(Vector2 position, float whellCount) { }

    private void BeginLongTap(int fingerId)
    {
        try
        {
            // Throws if the listener of an earlier long tap has ended this gesture meanwhile; the
            // catch confines that to this one finger. The flag is stored before the callback, so a
            // listener that throws isn't called again at the next update.
            var gesture = GetGesture(fingerId) with { IsLongTap = true };
            SetGesture(fingerId, gesture);
            if (gesture.invokeEvents != InvokeEvents.Mouse)
                OnLongTapBegan(gesture);
        }
        catch (Exception error)
        {
            SCDebug.Exception("GestureManager.Update()", error);
        }
    }

    private void Raise(Gesture gesture, InvokeEvents invokeEvents, MouseButton button, string step)
    {
        try
        {
            // The tap callback comes before the mouse callback; if it throws, the mouse callback
            // is left out.
            if (invokeEvents != InvokeEvents.Mouse)
                RaiseTapEvent(gesture);
            if (invokeEvents != InvokeEvents.Gesture)
                RaiseMouseEvent(gesture, button);
        }
        catch (Exception error)
        {
            SCDebug.Exception(step, error);
        }
    }

    private void RaiseTapEvent(Gesture gesture)
    {
        switch (gesture.Phase)
        {
            case GesturePhase.Began: OnShortTapBegan(gesture); break;
            case GesturePhase.Drag: OnTapDrag(gesture); break;
            case GesturePhase.Ended: OnTapEnded(gesture); break;
        }
    }

    private void RaiseMouseEvent(Gesture gesture, MouseButton button)
    {
        switch (gesture.Phase)
        {
            case GesturePhase.Began: OnMouseBegan(gesture, button); break;
            case GesturePhase.Drag: OnMouseMove(gesture, button); break;
            case GesturePhase.Ended: OnMouseEnded(gesture, button); break;
        }
    }
}
