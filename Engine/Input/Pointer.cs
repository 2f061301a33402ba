namespace Engine;

public enum PointerScheme { Mouse, Touch }

public sealed class PointerTouch
{
    internal PointerTouch(int id) => Id = id;

    public int Id { get; }
    public SceneObject? PressedObject { get; internal set; }
    public SceneObject? OverObject { get; internal set; }
    public Vector2 Position { get; internal set; }
    public Vector2 Start { get; internal set; }
    public bool IsDragging { get; internal set; }
}

/// <summary>What reaches interface objects.</summary>
public static class Pointer
{
    /// <summary>The touch whose notification runs, otherwise the one that is down.</summary>
    public static PointerTouch? Current => throw new NotImplementedException();
    public static int CurrentId => throw new NotImplementedException();
    public static Vector2 Position => throw new NotImplementedException();
    public static PointerScheme Scheme => throw new NotImplementedException();
    public static SceneObject? Hovered => throw new NotImplementedException();
    public static SceneObject? Selected { get; set; }

    /// <summary>Takes what hits nothing else.</summary>
    public static SceneObject? Fallback { get; set; }

    /// <summary>Every press (true) and release (false), anywhere.</summary>
    public static Action<SceneObject?, bool>? Pressed { get; set; }

    public static bool IsHighlighted(SceneObject target) => throw new NotImplementedException();

    /// <summary>The press that is under way will not end in a click.</summary>
    public static void CancelClick()
    {
    }
}
