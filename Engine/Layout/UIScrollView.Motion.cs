namespace Engine;

// Following the pointer, gliding on and coming back.
public sealed partial class UIScrollView
{
    const float SpringStrength = 10;

    // Units a second that a wheel step adds for a factor of 1, and the share of speed lost in a second's first moment.
    const float WheelSpeed = 2000, Friction = 5;

    const float RestSpeed = 8;

    // What is nearer to its end than this is at it.
    const float EndMargin = 1;

    // Beyond its end the content follows the pointer at half the way.
    const float BeyondEnd = 0.5f;

    Vector2 velocity, dragged;
    bool isPressed, isGliding, areBarsStale, isWritingBars;

    /// <summary>The pointer went down or up over the content.</summary>
    internal void Press(bool isDown)
    {
        if (isDown == isPressed || (isDown && !CanDrag))
            return;
        isPressed = isDown;
        if (isDown)
        {
            Stop();
            dragged = Vector2.Zero;
            return;
        }
        if (!IsDragging)
            return;
        IsDragging = false;
        isGliding = true;
        RestrictWithinBounds(false);
        Callback.Run(DragFinished, this);
    }

    /// <summary>The pointer moved while it was down, by screen pixels.</summary>
    internal void Drag(Vector2 pixels)
    {
        if (!isPressed || !CanDrag)
            return;
        if (!IsDragging)
        {
            IsDragging = true;
            Pointer.CancelClick();
            Callback.Run(DragStarted, this);
        }
        float unitsPerPixel = GetComponentInParent<UIRoot>(true).IsAlive(out UIRoot? root) ? root.PixelSizeAdjustment : 1;
        Vector2 way = Allowed(pixels * unitsPerPixel);
        Vector3 wayBack = FindWayBack();
        if (IsSpringy)
            way = new(way.X * (wayBack.X == 0 ? 1 : BeyondEnd), way.Y * (wayBack.Y == 0 ? 1 : BeyondEnd));
        dragged += way;
        MoveRelative(new(way, 0));
        if (!IsSpringy)
            RestrictWithinBounds(true);
    }

    internal void Scroll(float steps)
    {
        if (IsActiveAndEnabled && WheeledOn != null && IsAtEnd(steps))
            Callback.Run(WheeledOn, steps, this);
        if (!IsActiveAndEnabled || FitsWhole)
            return;
        UIScrollSpring.Stop(SceneObject);
        float speed = steps * WheelFactor * WheelSpeed;
        velocity += Movement == ScrollMovement.Horizontal ? new(speed, 0) : new(0, -speed);
        isGliding = true;
    }

    /// <summary>Called by a bar that was moved.</summary>
    internal void FollowBars()
    {
        if (isWritingBars)
            return;
        Show(HorizontalBar != null ? HorizontalBar.Value : null, VerticalBar != null ? VerticalBar.Value : null);
        isGliding = true;
    }

    /// <summary>A view that has grown may show a gap behind its content: that closes as after a drag.</summary>
    internal void WhenResized() => isGliding = areBarsStale = true;

    internal override void WhenEnabled()
    {
        areBarsStale = true;
        if (HorizontalBar != null)
            HorizontalBar.View = this;
        if (VerticalBar != null)
            VerticalBar.View = this;
    }

    internal override void WhenDisabled()
    {
        velocity = Vector2.Zero;
        isPressed = isGliding = IsDragging = false;
        Show(HorizontalBar, false);
        Show(VerticalBar, false);
    }

    protected override void OnLateUpdate()
    {
        float time = Clock.RealDelta;
        // What was pressed may have gone meanwhile: then it never hears of the release.
        if (isPressed && Pointer.Current == null)
            Press(false);
        if (IsDragging && time > 0)
        {
            velocity = Vector2.Lerp(velocity, dragged / time, 0.5f);
            dragged = Vector2.Zero;
        }
        else if (isGliding)
            Glide(time);
        if (areBarsStale)
            UpdateScrollBars();
    }

    bool CanDrag => IsActiveAndEnabled && !DragBlocked && !(DisablesDragIfFits && FitsWhole);

    bool FitsWhole
    {
        get
        {
            if (!Panel.IsAlive(out UIPanel? panel))
                return true;
            Rect shown = panel.InnerArea;
            Vector3 size = ContentBounds.Size;
            return (!CanMoveHorizontally || size.X <= shown.Width) && (!CanMoveVertically || size.Y <= shown.Height);
        }
    }

    /// <summary>Of a vertical view.</summary>
    bool IsAtEnd(float steps)
    {
        if (!Panel.IsAlive(out UIPanel? panel))
            return false;
        Rect shown = panel.InnerArea;
        Bounds content = ContentBounds;
        return steps < 0 ? content.Min.Y > shown.Y - EndMargin : content.Max.Y < shown.Y + shown.Height + EndMargin;
    }

    void Glide(float time)
    {
        if (GetComponent<UIScrollSpring>() is { Enabled: true })
        {
            // Or it would glide on from where the spring leaves it.
            velocity = Vector2.Zero;
            return;
        }
        Vector2 way = Allowed(velocity) * time;
        velocity *= MathF.Exp(-Friction * time);
        if (way != Vector2.Zero)
        {
            MoveRelative(new(way, 0));
            Callback.Run(MomentumMoved, this);
        }
        if (!RestrictWithinBounds(!IsSpringy) && velocity.Length() > RestSpeed)
            return;
        velocity = Vector2.Zero;
        isGliding = false;
        Callback.Run(StoppedMoving, this);
    }

    Vector2 Allowed(Vector2 way) => new(CanMoveHorizontally ? way.X : 0, CanMoveVertically ? way.Y : 0);
}
