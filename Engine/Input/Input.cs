namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

public readonly record struct InputTouch(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta);

/// <summary>Raw state of this frame.</summary>
public static class Input
{
    public static IReadOnlyList<InputTouch> Touches => throw new NotImplementedException();
    public static Vector2 MousePosition => throw new NotImplementedException();
    public static float Wheel => throw new NotImplementedException();
    public static bool CursorVisible { get; set; } = true;
    public static bool HasGyroscope => false;
    public static Quaternion Attitude => Quaternion.Identity;

    public static bool MouseDown(int button) => throw new NotImplementedException();

    public static bool MouseHeld(int button) => throw new NotImplementedException();

    public static bool MouseUp(int button) => throw new NotImplementedException();

    public static bool KeyDown(KeyCode key) => throw new NotImplementedException();

    public static bool KeyHeld(KeyCode key) => throw new NotImplementedException();

    public static bool KeyUp(KeyCode key) => throw new NotImplementedException();
}
