namespace Engine;

public enum UIPivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>A rectangle of the interface. Sizes and bounds are right as soon as a property is set.</summary>
public class UIWidget : UIArea
{
    bool isFilling;

    public int Width
    {
        get;
        set
        {
            value = Math.Max(value, MinWidth);
            if (field == value)
                return;
            ShiftAnchors(Anchors.Left, Anchors.Right, value - field, ShareOf(Pivot).X, Vector4.UnitX, Vector4.UnitZ);
            field = value;
            WhenResized();
        }
    } = 100;

    public int Height
    {
        get;
        set
        {
            value = Math.Max(value, MinHeight);
            if (field == value)
                return;
            ShiftAnchors(Anchors.Bottom, Anchors.Top, value - field, ShareOf(Pivot).Y, Vector4.UnitY, Vector4.UnitW);
            field = value;
            WhenResized();
        }
    } = 100;

    /// <summary>Within a panel widgets of higher depth are drawn later.</summary>
    public int Depth
    {
        get;
        set
        {
            if (field != value)
                EngineHost.Current.WidgetSystem.OrderChanged();
            field = value;
        }
    }

    public int MinWidth { get; set; }
    public int MinHeight { get; set; }

    /// <summary>The point of the rectangle that lies at the object's place.</summary>
    public UIPivot Pivot
    {
        get;
        set
        {
            field = value;
            FitCollider();
        }
    } = UIPivot.Center;

    public Color Color { get; set; } = Color.White;

    /// <summary>That of its colour.</summary>
    public override float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>The box collider on the same object always has the widget's size.</summary>
    public bool FitsCollider
    {
        get;
        set
        {
            field = value;
            FitCollider();
        }
    }

    public Material? Material { get; set; }

    /// <summary>Its place in the order in which the interface is drawn.</summary>
    internal int DrawIndex { get; set; }

    /// <summary>Colour by the state of a button, over the widget's own.</summary>
    internal Color StateColor { get; set; } = Color.White;

    /// <summary>Pixels a unit in the last frame.</summary>
    internal Vector2 LastScale { get; set; }

    /// <summary>The size at which its picture or text is sharpest.</summary>
    internal virtual Vector2 NaturalSize => new(Width, Height);

    internal override Rect LocalArea
    {
        get
        {
            Vector2 share = ShareOf(Pivot);
            return new(-share.X * Width, -share.Y * Height, Width, Height);
        }
    }

    /// <summary>What quads are drawn in; alpha is added for the whole widget.</summary>
    private protected Color Tint => new(Color.R * StateColor.R, Color.G * StateColor.G, Color.B * StateColor.B, StateColor.A);

    /// <summary>The space that the widgets of a tree take, the top one counted; a panel that cuts its content takes its region.</summary>
    public static Bounds RelativeBounds(Transform relativeTo, Transform content, bool includeInactive = false)
    {
        var bounds = new WidgetBounds(relativeTo);
        bounds.Add(content, includeInactive);
        return bounds.Result;
    }

    public void MakePixelPerfect()
    {
        Vector2 size = NaturalSize;
        (Width, Height) = ((int)size.X, (int)size.Y);
    }

    /// <summary>The pivot's place in the rectangle, from 0 to 1 from the lower left.</summary>
    internal static Vector2 ShareOf(UIPivot pivot) => new((int)pivot % 3 / 2f, 1 - (int)pivot / 3 / 2f);

    /// <summary>Writes what the widget shows now, in pixels and in its own colour; place, alpha and clip are added.</summary>
    internal virtual void WriteQuads(QuadBuffer quads, in PixelPlace place)
    {
    }

    internal override void TakePlace(Vector4 sides)
    {
        Vector2 share = ShareOf(Pivot);
        AnchoredPlace = Transform.LocalPosition =
            new(MathEx.LerpUnclamped(sides.X, sides.Z, share.X), MathEx.LerpUnclamped(sides.Y, sides.W, share.Y), Transform.LocalPosition.Z);
        isFilling = true;
        (Width, Height) = ((int)MathF.Round(sides.Z - sides.X), (int)MathF.Round(sides.W - sides.Y));
        isFilling = false;
    }

    internal override void WhenEnabled()
    {
        EngineHost.Current.WidgetSystem.Widgets.Add(this);
        base.WhenEnabled();
    }

    internal override void WhenDisabled()
    {
        EngineHost.Current.WidgetSystem.Widgets.Remove(this);
        base.WhenDisabled();
    }

    private protected virtual void WhenResized() => FitCollider();

    /// <summary>Tied to one place of its target, the widget has a size of its own: the anchors follow it.</summary>
    void ShiftAnchors(UIAnchor low, UIAnchor high, int growth, float share, Vector4 lowSide, Vector4 highSide)
    {
        if (isFilling || !Anchors.AreSet || low.Target != high.Target || low.Relative != high.Relative)
            return;
        int below = (int)MathF.Round(growth * share);
        low.Absolute -= below;
        high.Absolute += growth - below;
        AnchoredSides += highSide * (growth - below) - lowSide * below;
    }

    void FitCollider()
    {
        if (!FitsCollider || !GetComponent<BoxCollider>().IsAlive(out BoxCollider? collider))
            return;
        Rect area = LocalArea;
        collider.Size = new(area.Width, area.Height, 0);
        collider.Center = new(area.Center, collider.Center.Z);
    }
}
