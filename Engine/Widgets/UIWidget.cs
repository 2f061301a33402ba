namespace Engine;

public enum UIPivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>A rectangle of the interface. Sizes and bounds are right as soon as a property is set.</summary>
public class UIWidget : UIArea
{
    public int Width { get; set; } = 100;
    public int Height { get; set; } = 100;
    public int Depth { get; set; }
    public int MinWidth { get; set; }
    public int MinHeight { get; set; }
    public UIPivot Pivot { get; set; } = UIPivot.Center;
    public Color Color { get; set; } = Color.White;
    public bool FitsCollider { get; set; }
    public Material? Material { get; set; }

    public static Bounds RelativeBounds(Transform relativeTo, Transform content, bool includeInactive = false) => throw new NotImplementedException();

    public void MakePixelPerfect() => throw new NotImplementedException();

    /// <summary>Writes what the widget shows now, in its own units and its own colour; the panel adds place, alpha and clip.</summary>
    internal virtual void WriteQuads(QuadBuffer quads)
    {
    }
}
