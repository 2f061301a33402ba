namespace Engine;

/// <summary>
/// Before all updates turns the events that came since the last one into the frame's raw state and into notifications,
/// one by one. Points are pixels from the bottom left.
/// </summary>
internal sealed class InputSystem(EngineHost host)
{
    const int MouseButtons = 3, KeyCodes = 256;

    readonly List<InputEvent> events = [];
    readonly ButtonStates allKeys = new(KeyCodes);

    public PointerNotifier Pointer { get; } = new(host);
    public Fingers Fingers { get; } = new();
    public ButtonStates Mouse { get; } = new(MouseButtons);
    public Vector2 MousePosition { get; private set; }

    /// <summary>In this frame.</summary>
    public float WheelSteps { get; private set; }

    /// <summary>Without those that went down while a text was typed.</summary>
    public ButtonStates Keys { get; } = new(KeyCodes);

    /// <summary>Gets what is typed; without one keys belong to the game.</summary>
    public ITextReceiver? TextReceiver { get; private set; }

    public bool IsTyping => !EngineObject.IsMissing(TextReceiver);

    public void Dispatch()
    {
        WheelSteps = 0;
        Fingers.BeginFrame();
        Mouse.BeginFrame();
        Keys.BeginFrame();
        for (int i = 0; i < events.Count; i++)
            Handle(events[i]);
        events.Clear();
        Pointer.LookAgain();
    }

    public void PointerDown(Vector2 at, int id) => events.Add(new(InputKind.PointerDown, id, at));

    /// <summary>Of several moves in a row only the last counts.</summary>
    public void PointerMove(Vector2 to, int id)
    {
        if (events.Count > 0 && events[^1].Kind == InputKind.PointerMove && events[^1].Id == id)
            events.RemoveAt(events.Count - 1);
        events.Add(new(InputKind.PointerMove, id, to));
    }

    public void PointerUp(int id) => events.Add(new(InputKind.PointerUp, id));

    public void Wheel(float steps) => events.Add(new(InputKind.Wheel, 0, new(0, steps)));

    public void KeyDown(KeyCode key) => events.Add(new(InputKind.KeyDown, (int)key));

    public void KeyUp(KeyCode key) => events.Add(new(InputKind.KeyUp, (int)key));

    public void TypeText(string text) => events.Add(new(InputKind.Type, Text: text));

    /// <summary>The unfinished text of an input method; an empty one ends it.</summary>
    public void ComposeText(string text) => events.Add(new(InputKind.Compose, Text: text));

    /// <summary>Gives the keys to a field that stands at these pixels, until <see cref="EndTyping"/>.</summary>
    public void BeginTyping(ITextReceiver next, Rect field)
    {
        ITextReceiver? last = TextReceiver;
        TextReceiver = next;
        Keys.Forget();
        if (last != next)
            last?.LoseKeys();
        host.Platform.BeginTyping(field);
    }

    /// <summary>Does nothing when another field has the keys already.</summary>
    public void EndTyping(ITextReceiver last)
    {
        if (TextReceiver != last)
            return;
        TextReceiver = null;
        host.Platform.EndTyping();
    }

    void Handle(in InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.PointerDown:
                Move(e.Id, e.Position);
                if (e.Id < 0)
                    Mouse.Press(-1 - e.Id);
                if (e.Id >= -1)
                    Fingers.Press(e.Id, e.Position);
                Pointer.Press(e.Id, e.Position);
                break;
            case InputKind.PointerMove:
                Move(e.Id, e.Position);
                Pointer.Move(e.Id, e.Position);
                break;
            case InputKind.PointerUp:
                if (e.Id < 0)
                    Mouse.Release(-1 - e.Id);
                Fingers.Release(e.Id);
                Pointer.Release(e.Id);
                break;
            case InputKind.Wheel:
                WheelSteps += e.Position.Y;
                Pointer.Scroll(e.Position.Y);
                break;
            case InputKind.KeyDown:
                PressKey(e.Id);
                break;
            case InputKind.KeyUp:
                allKeys.Release(e.Id);
                Keys.Release(e.Id);
                break;
            case InputKind.Type:
                TextReceiver?.Type(e.Text);
                break;
            case InputKind.Compose:
                TextReceiver?.Compose(e.Text);
                break;
        }
    }

    /// <summary>On Windows, the key AltGr, by which other letters are written, is both Ctrl and Alt.</summary>
    bool IsCommanding => allKeys.IsHeld((int)KeyCode.Control) && !allKeys.IsHeld((int)KeyCode.Alt);

    void Move(int id, Vector2 to)
    {
        if (id < 0)
            MousePosition = to;
        Fingers.Move(id, to);
    }

    /// <summary>Held keys come again and again: texts take them, for the game they went down once.</summary>
    void PressKey(int key)
    {
        if (IsTyping)
            TextReceiver!.Press((KeyCode)key, IsCommanding);
        else if (!allKeys.IsHeld(key))
            Keys.Press(key);
        allKeys.Press(key);
    }
}
