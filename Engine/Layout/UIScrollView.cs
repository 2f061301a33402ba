namespace Engine;

public enum ScrollMovement { Horizontal, Vertical, Both }

/// <summary>Scrolling moves its own object and shifts the panel's clip offset the other way.</summary>
public sealed class UIScrollView : SceneComponent
{
    public ScrollMovement Movement { get; set; } = ScrollMovement.Vertical;
    public bool CanMoveHorizontally => throw new NotImplementedException();
    public bool CanMoveVertically => throw new NotImplementedException();
    public bool DisablesDragIfFits { get; set; }
    public bool IsSpringy { get; set; } = true;
    public float WheelFactor { get; set; } = 0.25f;
    public UIPanel? Panel => throw new NotImplementedException();
    public Bounds ContentBounds => throw new NotImplementedException();
    public UIPivot ContentPivot { get; set; }
    public UIScrollBar? HorizontalBar { get; set; }
    public UIScrollBar? VerticalBar { get; set; }
    public bool IsDragging => throw new NotImplementedException();
    public Action? DragStarted { get; set; }
    public Action? DragFinished { get; set; }
    public Action? MomentumMoved { get; set; }
    public Action? StoppedMoving { get; set; }

    /// <summary>Stops the dragging of all views.</summary>
    public static bool DragBlocked { get; set; }

    public void ResetPosition() => throw new NotImplementedException();

    public void InvalidateBounds() => throw new NotImplementedException();

    /// <summary>Whether anything had to be moved.</summary>
    public bool RestrictWithinBounds(bool instant) => throw new NotImplementedException();

    public void UpdateScrollBars(bool recalculateBounds = false) => throw new NotImplementedException();

    public void MoveRelative(Vector3 delta) => throw new NotImplementedException();

    public void SetDragAmount(float x, float y) => throw new NotImplementedException();

    public void StopSpring() => throw new NotImplementedException();
}

/// <summary>Hands drags on its collider to a scroll view, the nearest one above unless set.</summary>
public sealed class UIDragScroll : SceneComponent
{
    public UIScrollView? ScrollView { get; set; }
}
