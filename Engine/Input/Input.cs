namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

public readonly record struct InputTouch(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta);

/// <summary>Raw state of this frame. While a text is typed, all keys are up.</summary>
public static class Input
{
    /// <summary>The fingers on the screen; without one, the left mouse button stands there as finger 0.</summary>
    public static IReadOnlyList<InputTouch> Touches => System.Fingers.Touches;
    public static Vector2 MousePosition => System.MousePosition;

    /// <summary>In steps; turning away from the player is positive.</summary>
    public static float Wheel => System.WheelSteps;

    public static bool CursorVisible
    {
        get => EngineHost.Current.Platform.IsCursorVisible;
        set => EngineHost.Current.Platform.IsCursorVisible = value;
    }

    public static bool HasGyroscope => false;
    public static Quaternion Attitude => Quaternion.Identity;

    static InputSystem System => EngineHost.Current.InputSystem;

    /// <summary>It went down in this frame. Buttons are left, right and middle.</summary>
    public static bool MouseDown(int button) => System.Mouse.WasPressed(button);

    public static bool MouseHeld(int button) => System.Mouse.IsHeld(button);

    public static bool MouseUp(int button) => System.Mouse.WasReleased(button);

    /// <summary>It went down in this frame.</summary>
    public static bool KeyDown(KeyCode key) => !System.IsTyping && System.Keys.WasPressed((int)key);

    public static bool KeyHeld(KeyCode key) => !System.IsTyping && System.Keys.IsHeld((int)key);

    public static bool KeyUp(KeyCode key) => !System.IsTyping && System.Keys.WasReleased((int)key);
}
