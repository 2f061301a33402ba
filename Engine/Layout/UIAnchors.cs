namespace Engine;

/// <summary>Ties the sides of an area to sides of a target.</summary>
public sealed class UIAnchors
{
    public UIAnchor Left { get; } = new();
    public UIAnchor Bottom { get; } = new();
    public UIAnchor Right { get; } = new();
    public UIAnchor Top { get; } = new();

    /// <summary>The interface camera's view is the target of all sides.</summary>
    internal bool ToScreen { get; set; }
    public bool AreSet => throw new NotImplementedException();

    public void Set(SceneObject? target, int left, int bottom, int right, int top) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();
}

/// <summary>A place across the target, from 0 to 1, plus a number of units.</summary>
public sealed class UIAnchor
{
    public Transform? Target { get; set; }
    public float Relative { get; set; }
    public int Absolute { get; set; }
}
