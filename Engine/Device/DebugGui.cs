namespace Engine;

/// <summary>Plain controls at pixel rectangles from the top left; only inside <c>OnDebugGui</c>.</summary>
public static class DebugGui
{
    public static void Box(Rect at, string text) => throw new NotImplementedException();

    public static void Label(Rect at, string text) => throw new NotImplementedException();

    public static bool Button(Rect at, string text) => throw new NotImplementedException();

    public static bool Toggle(Rect at, bool value, string text) => throw new NotImplementedException();

    public static int Toolbar(Rect at, int chosen, string[] texts) => throw new NotImplementedException();

    public static float Slider(Rect at, float value, float min, float max) => throw new NotImplementedException();

    public static string TextArea(Rect at, string text) => throw new NotImplementedException();

    public static Vector2 BeginScroll(Rect at, Vector2 position, Rect content) => throw new NotImplementedException();

    public static void EndScroll() => throw new NotImplementedException();

    /// <summary>Around all <c>OnDebugGui</c> calls of a frame, after the last camera.</summary>
    internal static void Begin()
    {
    }

    internal static void End()
    {
    }
}
