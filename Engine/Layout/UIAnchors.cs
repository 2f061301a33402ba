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
    public bool AreSet => ToScreen || Left.IsSet || Right.IsSet || Bottom.IsSet || Top.IsSet;

    /// <summary>Each side stands that many units to the right of or above the target's same side.</summary>
    public void Set(SceneObject? target, int left, int bottom, int right, int top)
    {
        ToScreen = false;
        Transform? place = target != null ? target.Transform : null;
        Left.Set(place, 0, left);
        Bottom.Set(place, 0, bottom);
        Right.Set(place, 1, right);
        Top.Set(place, 1, top);
    }
}

/// <summary>A place across the target, from 0 to 1, plus a number of units.</summary>
public sealed class UIAnchor
{
    public Transform? Target { get; set; }
    public float Relative { get; set; }
    public int Absolute { get; set; }

    internal bool IsSet => Target != null;

    internal void Set(Transform? target, float relative, int absolute) => (Target, Relative, Absolute) = (target, relative, absolute);
}
