/*
 * Turns pointer events into messages to scene objects. InputSystem calls Press, Move, Release and
 * Scroll event by event, and LookAgain once after them. Take first records the place and the
 * object under it, then the calling method decides which press, drag, click, drop and hover
 * messages follow. Meanwhile the field running names the touch they are about; it is cleared at
 * the end, so that Current falls back to a touch that is down.
 */
namespace Engine;

/// <summary>Tells objects what the pointers do to them, by methods like <c>OnPress(bool)</c>.</summary>
internal sealed class PointerNotifier(EngineHost host)
{
    // Inches from which on a press is a drag.
    const float DragWay = 0.12f;

    const float UsualDpi = 96, DoubleClickTime = 0.35f;

    readonly PointerHits hits = new(host);
    /// <summary>
    /// The mouse buttons come first and must stay there, as Mouse is the entry at index 0. Fingers
    /// are appended when TouchOf first meets their id, and keep their entry.
    /// </summary>
    readonly List<PointerTouch> touches = [new(-1), new(-2), new(-3)];
    PointerTouch? running;
    SceneObject? selected, clicked;
    Vector2 clickPlace;
    float clickTime = float.NegativeInfinity;
    bool wasDoubleClick, hasMouse;

    public PointerTouch? Current => running ?? touches.Find(static touch => touch.IsDown);
    public int CurrentId => Current is { } touch ? touch.Id : LastId;
    public Vector2 Position { get; private set; }
    public PointerScheme Scheme => LastId < 0 ? PointerScheme.Mouse : PointerScheme.Touch;
    public bool IsSecondClick => running != null && wasDoubleClick;
    public SceneObject? Fallback { get; set; }
    public Action<SceneObject?, bool>? Pressed { get; set; }

    /// <summary>What the mouse stands over. While a button is down, no other object than the pressed one.</summary>
    public SceneObject? Highlighted { get; private set; }

    public SceneObject? Hovered
    {
        get
        {
            PointerTouch? touch = Current ?? (Scheme == PointerScheme.Mouse ? Mouse : null);
            return touch != null && touch.OverObject != Fallback ? touch.OverObject : null;
        }
    }

    public SceneObject? Selected
    {
        get => selected;
        set
        {
            if (ReferenceEquals(selected, value))
                return;
            SceneObject? last = selected;
            // Set before both messages, so that their handlers already read the new selection.
            selected = value;
            Send(last, "OnSelect", false);
            Send(value, "OnSelect", true);
        }
    }

    int LastId { get; set; } = -1;
    PointerTouch Mouse => touches[0];

    /// <summary>All that lies open to the pointer is a part of the interface or its background; when that is deaf, the background is too.</summary>
    SceneObject? Background => host.RenderSystem.InterfaceCamera is { EventMask: 0 } ? null : Fallback;

    public void Press(int id, Vector2 at)
    {
        PointerTouch touch = TouchOf(id);
        // Must come before Release: if this touch is still down, its old press ends here, and that
        // must not count as a click.
        touch.CanClick = false;
        Release(id);
        Take(touch, at);
        // A click at time 0 puts something else under the pointer; a press 0.2 s later at the same
        // spot is swallowed. IsDown stays false, so its moves and release send no drag, press or
        // click.
        if (IsMeantForAnother(touch))
        {
            running = null;
            return;
        }
        touch.Start = at;
        touch.IsDown = touch.CanClick = true;
        touch.PressedObject = touch.OverObject;
        Highlight();
        if (touch.PressedObject != selected)
            Selected = null;
        Callback.Run(Pressed, touch.PressedObject, true);
        Send(touch.PressedObject, "OnPress", true);
        running = null;
    }

    public void Move(int id, Vector2 to)
    {
        PointerTouch first = TouchOf(id);
        // The way and the last object are read before Take overwrites them.
        Vector2 way = to - first.Position;
        SceneObject? last = first.OverObject;
        Take(first, to);
        Highlight();
        // A mouse move drags all held buttons, since they share one place; a finger drags only
        // itself.
        foreach (PointerTouch touch in touches)
            if (touch.IsDown && (touch == first || (touch.Id < 0 && id < 0)))
                Drag(touch, way, last);
        running = null;
    }

    public void Release(int id)
    {
        PointerTouch touch = TouchOf(id);
        if (!touch.IsDown)
            return;
        // Looks again at the same place, because the object under it may have changed since the
        // last move.
        Take(touch, touch.Position);
        SceneObject? pressed = touch.PressedObject;
        // Only the left button and fingers click, and only when released over the pressed object;
        // a drag has cleared CanClick.
        bool wasDragging = touch.IsDragging, isClick = touch.CanClick && id >= -1 && pressed == touch.OverObject;
        if (wasDragging)
        {
            Send(touch.OverObject, "OnDragOut");
            Send(pressed, "OnDragEnd");
        }
        touch.IsDown = touch.IsDragging = false;
        Callback.Run(Pressed, pressed, false);
        Send(pressed, "OnPress", false);
        if (isClick)
            Click(pressed);
        else if (wasDragging && touch.OverObject != pressed && pressed != null)
            Send(touch.OverObject, "OnDrop", pressed);
        touch.PressedObject = null;
        if (id >= 0)
            touch.OverObject = null;
        running = null;
        // Comes last, now that this touch is up and no longer holds back the highlight of other
        // objects.
        Highlight();
    }

    public void Scroll(float steps)
    {
        Take(Mouse, Mouse.Position);
        Send(Mouse.OverObject, "OnScroll", steps);
        running = null;
    }

    public void CancelClick()
    {
        if (Current is { } touch)
            touch.CanClick = false;
    }

    /// <summary>What lies under a resting mouse may have changed.</summary>
    public void LookAgain()
    {
        // Before the first mouse event its place is unknown, and after a finger the mouse no
        // longer counts.
        if (!hasMouse || Scheme == PointerScheme.Touch)
            return;
        Look(Mouse.Position);
        Highlight();
    }

    /// <summary>The touch moves to a place, and what comes now is about it.</summary>
    void Take(PointerTouch touch, Vector2 at)
    {
        running = touch;
        LastId = touch.Id;
        Position = at;
        if (touch.Id < 0)
            Look(at);
        else
            (touch.Position, touch.OverObject) = (at, FindAt(at));
    }

    /// <summary>All mouse buttons are at the same place.</summary>
    void Look(Vector2 at)
    {
        hasMouse = true;
        SceneObject? over = FindAt(at);
        foreach (PointerTouch touch in touches)
            if (touch.Id < 0)
                (touch.Position, touch.OverObject) = (at, over);
    }

    public SceneObject? FindAt(Vector2 at)
    {
        SceneObject? found = hits.Find(at);
        return found != null ? found : Background;
    }

    /// <summary>The first drag carries the whole way since the press.</summary>
    void Drag(PointerTouch touch, Vector2 way, SceneObject? last)
    {
        running = touch;
        bool begins = !touch.IsDragging;
        if (begins)
        {
            // Below 0.12 inch, which is 11.52 pixels at 96 dpi, nothing is sent. Pressed at x 100
            // and moved to 108, then to 115, the first drag carries 15, not 7.
            way = touch.Position - touch.Start;
            if (!IsDragWay(way))
                return;
            touch.IsDragging = true;
            touch.CanClick = false;
            Send(touch.PressedObject, "OnDragStart");
        }
        if (begins || last != touch.OverObject)
        {
            if (!begins)
                Send(last, "OnDragOut");
            Send(touch.OverObject, "OnDragOver");
        }
        Send(touch.PressedObject, "OnDrag", way);
    }

    void Click(SceneObject? target)
    {
        Selected = target;
        // Set before OnClick, whose handlers may read IsSecondClick. The first term keeps a third
        // click from pairing with the second: clicks on one object at 0, 0.2 and 0.4 s are single,
        // double, single.
        wasDoubleClick = !wasDoubleClick && clicked == target && Clock.RealTime - clickTime < DoubleClickTime;
        Send(target, "OnClick");
        if (wasDoubleClick)
            Send(target, "OnDoubleClick");
        (clicked, clickPlace, clickTime) = (target, Position, Clock.RealTime);
    }

    /// <summary>The rest of a double click whose first click has put something else under the pointer: nobody wants to press that.</summary>
    bool IsMeantForAnother(PointerTouch touch) =>
        touch.Id >= -1 && touch.OverObject != clicked && Clock.RealTime - clickTime < DoubleClickTime && !IsDragWay(touch.Position - clickPlace);

    static bool IsDragWay(Vector2 way) => way.Length() >= DragWay * (Display.Dpi > 0 ? Display.Dpi : UsualDpi);

    void Highlight()
    {
        SceneObject? next = Scheme == PointerScheme.Mouse ? Mouse.OverObject : null;
        // A held touch allows no highlight but that of its own pressed object.
        foreach (PointerTouch touch in touches)
            if (touch.IsDown && touch.PressedObject != next)
                next = null;
        if (Highlighted == next)
            return;
        SceneObject? last = Highlighted;
        Highlighted = next;
        // When no touch is running, the mouse stands in, so that OnHover handlers find a Current;
        // the former value is put back afterwards.
        PointerTouch? outer = running;
        running = outer ?? Mouse;
        Send(last, "OnHover", false);
        Send(next, "OnHover", true);
        running = outer;
    }

    PointerTouch TouchOf(int id)
    {
        foreach (PointerTouch touch in touches)
            if (touch.Id == id)
                return touch;
        touches.Add(new(id));
        return touches[^1];
    }

    static void Send(SceneObject? target, string message)
    {
        if (target != null)
            target.Send(message);
    }

    static void Send<T>(SceneObject? target, string message, T value)
    {
        if (target != null)
            target.Send(message, value);
    }
}
