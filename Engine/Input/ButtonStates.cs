namespace Engine;

/// <summary>Keys or mouse buttons by number: what went down or up in this frame, and what is held.</summary>
internal sealed class ButtonStates(int count)
{
    readonly bool[] held = new bool[count];
    readonly int[] pressed = new int[count], released = new int[count];
    int frame = 1;

    public void BeginFrame() => frame++;

    public void Press(int button)
    {
        if (!held[button])
            pressed[button] = frame;
        held[button] = true;
    }

    public void Release(int button)
    {
        if (held[button])
            released[button] = frame;
        held[button] = false;
    }

    /// <summary>As if none had been touched.</summary>
    public void Forget()
    {
        Array.Clear(held);
        Array.Clear(pressed);
        Array.Clear(released);
    }

    public bool WasPressed(int button) => Knows(button) && pressed[button] == frame;

    public bool IsHeld(int button) => Knows(button) && held[button];

    public bool WasReleased(int button) => Knows(button) && released[button] == frame;

    bool Knows(int button) => button >= 0 && button < held.Length;
}
