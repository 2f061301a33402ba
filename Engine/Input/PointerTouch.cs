namespace Engine;

/// <summary>A finger or a mouse button.</summary>
public sealed class PointerTouch
{
    internal PointerTouch(int id) => Id = id;

    public int Id { get; }

    /// <summary>Gets the drags and the release, wherever the pointer is by then.</summary>
    public SceneObject? PressedObject { get; internal set; }
    public SceneObject? OverObject { get; internal set; }
    public Vector2 Position { get; internal set; }

    /// <summary>Where it was pressed.</summary>
    public Vector2 Start { get; internal set; }
    public bool IsDragging { get; internal set; }

    internal bool IsDown { get; set; }

    /// <summary>Its release may still be a click.</summary>
    internal bool CanClick { get; set; }
}
