namespace Engine;

/// <summary>Step 2 of the frame: turns the events that came since the last one into the frame's raw state and into notifications, one by one. Points are pixels from the bottom left.</summary>
internal sealed class InputSystem(EngineHost host)
{
    /// <summary>Gets what is typed; without one keys belong to the game.</summary>
    public ITextReceiver? TextReceiver { get; set; }

    public void Dispatch() => _ = host;

    public void PointerDown(Vector2 at, int id)
    {
    }

    public void PointerMove(Vector2 to, int id)
    {
    }

    public void PointerUp(int id)
    {
    }

    public void Wheel(float steps)
    {
    }

    public void KeyDown(KeyCode key)
    {
    }

    public void KeyUp(KeyCode key)
    {
    }

    public void TypeText(string text)
    {
    }

    /// <summary>The unfinished text of an input method; an empty one ends it.</summary>
    public void ComposeText(string text)
    {
    }
}
