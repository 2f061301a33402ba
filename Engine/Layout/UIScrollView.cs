namespace Engine;

public enum ScrollMovement { Horizontal, Vertical, Both }

/// <summary>Scrolling moves its own object and shifts the panel's clip offset the other way.</summary>
public sealed partial class UIScrollView : SceneComponent
{
    public ScrollMovement Movement { get; set; } = ScrollMovement.Vertical;
    public bool CanMoveHorizontally => Movement != ScrollMovement.Vertical;
    public bool CanMoveVertically => Movement != ScrollMovement.Horizontal;

    /// <summary>Content that is shown whole stays where it is.</summary>
    public bool DisablesDragIfFits { get; set; }

    /// <summary>Content may be pulled beyond its ends and comes back.</summary>
    public bool IsSpringy { get; set; } = true;

    /// <summary>How far a step of the wheel moves; negative ones turn the way round.</summary>
    public float WheelFactor { get; set; } = 0.25f;
    public UIPanel? Panel => GetComponent<UIPanel>();

    /// <summary>In the view's own units.</summary>
    public Bounds ContentBounds
    {
        get
        {
            var bounds = new WidgetBounds(Transform);
            bounds.AddChildren(Transform, false);
            return bounds.Result;
        }
    }

    /// <summary>The corner at which the content begins; what fits stays there.</summary>
    public UIPivot ContentPivot { get; set; }
    public UIScrollBar? HorizontalBar { get; set; }
    public UIScrollBar? VerticalBar { get; set; }
    public bool IsDragging { get; private set; }
    public Action? DragStarted { get; set; }

    /// <summary>The content was let go.</summary>
    public Action? DragFinished { get; set; }

    /// <summary>The content glided on, in this frame.</summary>
    public Action? MomentumMoved { get; set; }

    /// <summary>The content has come to rest, whether it was dragged or moved by the wheel or its bar.</summary>
    public Action? StoppedMoving { get; set; }

    /// <summary>The wheel was turned on although the content is at that end already; negative steps are those to the lower one.</summary>
    public Action<float>? WheeledOn { get; set; }

    /// <summary>Stops the dragging of all views.</summary>
    public static bool DragBlocked { get; set; }

    /// <summary>Shows the beginning.</summary>
    public void ResetPosition()
    {
        Vector2 share = UIWidget.ShareOf(ContentPivot);
        SetDragAmount(share.X, 1 - share.Y);
    }

    /// <summary>The content has changed: the bars follow in this frame.</summary>
    public void InvalidateBounds() => areBarsStale = true;

    /// <summary>Brings content that was moved beyond its ends back, at once or by a spring. Whether anything had to be moved.</summary>
    public bool RestrictWithinBounds(bool instant)
    {
        Vector3 way = FindWayBack();
        if (way.LengthSquared() < 0.01f)
            return false;
        velocity = Vector2.Zero;
        if (instant || !IsSpringy)
            MoveRelative(way);
        else
            UIScrollSpring.Begin(SceneObject, Transform.LocalPosition + way, SpringStrength);
        return true;
    }

    public void UpdateScrollBars(bool recalculateBounds = false)
    {
        areBarsStale = false;
        if (!Panel.IsAlive(out UIPanel? panel) || (HorizontalBar == null && VerticalBar == null))
            return;
        Rect shown = panel.InnerArea;
        Bounds content = ContentBounds;
        isWritingBars = true;
        Write(HorizontalBar, shown.X - content.Min.X, content.Max.X - shown.X - shown.Width, shown.Width);
        Write(VerticalBar, content.Max.Y - shown.Y - shown.Height, shown.Y - content.Min.Y, shown.Height);
        isWritingBars = false;
    }

    /// <summary>Moves the content; going up shows what lies further down.</summary>
    public void MoveRelative(Vector3 delta)
    {
        Transform.LocalPosition += delta;
        areBarsStale = true;
        if (Panel.IsAlive(out UIPanel? panel))
            panel.ClipOffset -= new Vector2(delta.X, delta.Y);
    }

    /// <summary>0 shows the left or upper end, 1 the other.</summary>
    public void SetDragAmount(float x, float y) => Show(x, y);

    /// <summary>Leaves the content where it is, however it was moving.</summary>
    public void Stop()
    {
        UIScrollSpring.Stop(SceneObject);
        velocity = Vector2.Zero;
    }

    void Show(float? x, float? y)
    {
        Stop();
        if (!Panel.IsAlive(out UIPanel? panel))
            return;
        Rect shown = panel.InnerArea;
        Bounds content = ContentBounds;
        if (content.Size == Vector3.Zero)
            return;
        float right = CanMoveHorizontally && x != null ? MathEx.LerpUnclamped(shown.X - content.Min.X, shown.X + shown.Width - content.Max.X, x.Value) : 0;
        float up = CanMoveVertically && y != null ? MathEx.LerpUnclamped(shown.Y + shown.Height - content.Max.Y, shown.Y - content.Min.Y, y.Value) : 0;
        MoveRelative(new(right, up, 0));
    }

    Vector3 FindWayBack()
    {
        if (!Panel.IsAlive(out UIPanel? panel))
            return default;
        Rect shown = panel.InnerArea;
        Bounds content = ContentBounds;
        if (content.Size == Vector3.Zero)
            return default;
        Vector2 share = UIWidget.ShareOf(ContentPivot);
        return new(
            CanMoveHorizontally ? WayBack(content.Min.X, content.Max.X, shown.X, shown.X + shown.Width, share.X) : 0,
            CanMoveVertically ? WayBack(content.Min.Y, content.Max.Y, shown.Y, shown.Y + shown.Height, share.Y) : 0, 0);
    }

    /// <summary>Content that fits goes to its own end, longer content as far as there would be a gap.</summary>
    static float WayBack(float min, float max, float low, float high, float share)
    {
        if (max - min <= high - low)
            return MathEx.LerpUnclamped(low - min, high - max, share);
        return min > low ? low - min : max < high ? high - max : 0;
    }

    void Write(UIScrollBar? bar, float before, float after, float shown)
    {
        if (bar == null)
            return;
        (before, after) = (MathF.Max(before, 0), MathF.Max(after, 0));
        bool isNeeded = before + after > 0.5f;
        bar.BarSize = shown / (shown + before + after);
        bar.Value = isNeeded ? before / (before + after) : 0;
        Show(bar, isNeeded);
    }

    /// <summary>Bars lie beside the view, and go with it.</summary>
    static void Show(UIScrollBar? bar, bool isShown)
    {
        if (bar.IsAlive(out UIScrollBar? living) && living.GetComponent<UIArea>().IsAlive(out UIArea? area))
            area.Alpha = isShown ? 1 : 0;
    }
}
