namespace com.stonecrow.vyr.gui;

/// <summary>
/// A grid right below a scroll view that shows any number of entries with a few items. These stand in lines, rows of a vertical grid
/// and columns of a horizontal one; a line that leaves the view comes back at its other end. The first cell's middle is the grid's place.
/// </summary>
public abstract class UILoopGridBase : SceneComponent
{
    private const float SpringStrength = 8;

    [FromTemplate] public int maxPerLine = 1;

    protected UIScrollView m_scrollView = null!;
    protected UIPanel m_panel = null!;

    [FromTemplate] private int m_dragColliderZ;
    private bool m_initiated;
    private Vector2 m_initOffset;
    private UIWidget? m_extent;

    public UIDragScroll? ScrollViewDrag { get; private set; }

    public float cellLength => InitPosAndScroll() && IsHorizontal ? CellSize.X : CellSize.Y;

    protected abstract Vector2 CellSize { get; }

    protected bool IsHorizontal => m_scrollView.Movement == ScrollMovement.Horizontal;

    protected float ViewLength => IsHorizontal ? m_panel.Width : m_panel.Height;

    /// <summary>How far the content was moved on from its start; less than 0 while it is pulled before that.</summary>
    protected float Distance => IsHorizontal ? m_panel.ClipOffset.X - m_initOffset.X : m_initOffset.Y - m_panel.ClipOffset.Y;

    /// <summary>The next use looks for its scroll view anew.</summary>
    public virtual void InvalidatePanel() => m_initiated = false;

    public void ModifyDragArea(UIDragScroll ds)
    {
        ScrollViewDrag = ds;
        ds.SceneObject.GetComponentOrAdd<BoxCollider>();
        if (InitPosAndScroll())
            FixBoxSize();
    }

    /// <summary>Lays the area that takes drags over the view.</summary>
    public void FixBoxSize()
    {
        if (ScrollViewDrag == null || ScrollViewDrag.SceneObject == m_scrollView.SceneObject)
            return;
        var box = ScrollViewDrag.GetComponent<BoxCollider>()!;
        box.Size = new(m_panel.Width, m_panel.Height, box.Size.Z);
        if (m_dragColliderZ != 0)
            box.Center = box.Center with { Z = m_dragColliderZ };
        ScrollViewDrag.SetLocalPositionEx(m_panel.FinalClipRegion.X, m_panel.FinalClipRegion.Y, 0);
    }

    protected static int LinesFor(int count, int perLine) => (count + perLine - 1) / perLine;

    /// <summary>Whether the grid stands where it can work.</summary>
    protected bool InitPosAndScroll()
    {
        if (m_initiated)
            return true;
        if (Transform.Parent == null || !Transform.Parent.GetComponent<UIScrollView>().IsAlive(out var view))
        {
            SCDebug.Error("父节点必须有ScrollView这个组件");
            return false;
        }
        if (view.Panel == null)
        {
            SCDebug.Error("父节点必须有UIPanel这个组件");
            return false;
        }
        (m_scrollView, m_panel, m_initOffset, m_initiated) = (view, view.Panel, view.Panel.ClipOffset, true);
        m_panel.ClipMoved = OnPanelLoopClipMove;
        if (ScrollViewDrag == null)
            ModifyDragArea(view.GetComponent<UIDragScroll>().IsAlive(out var own) ? own : LoomTools.AddChild<UIDragScroll>(view.SceneObject));
        return true;
    }

    /// <summary>Brings the items to the lines that the view shows now.</summary>
    protected abstract void Recycle();

    protected Vector3 GetItemLocalPos(int line, int place, float space = 0) =>
        IsHorizontal ? new(CellSize.X * line + space, -CellSize.Y * place, 0) : new(CellSize.X * place, -CellSize.Y * line - space, 0);

    /// <summary>The scroll view measures what exists, so an empty widget spans all cells, and bars and ends are those of the whole list.</summary>
    protected void SetLength(float length)
    {
        if (m_extent == null)
        {
            m_extent = LoomTools.AddChild<UIWidget>(SceneObject);
            (m_extent.Name, m_extent.Pivot) = ("extent", UIPivot.TopLeft);
        }
        m_extent.SetLocalPositionEx(-CellSize.X / 2, CellSize.Y / 2, 0);
        (m_extent.Width, m_extent.Height) = IsHorizontal ? ((int)length, (int)CellSize.Y * maxPerLine) : ((int)CellSize.X * maxPerLine, (int)length);
        m_scrollView.InvalidateBounds();
    }

    protected void MoveTo(float distance)
    {
        m_scrollView.Stop();
        m_scrollView.MoveRelative(WayTo(distance));
    }

    /// <summary>Content that doesn't fill the view goes back to its start when it is let go.</summary>
    protected void CheckDragBack(bool fits, Action? onMomentumMove = null)
    {
        Action? back = fits && !m_scrollView.DisablesDragIfFits ? OnMoveBack : null;
        (m_scrollView.MomentumMoved, m_scrollView.DragFinished) = (onMomentumMove + back, back);
    }

    private Vector3 WayTo(float distance) => IsHorizontal ? new(Distance - distance, 0, 0) : new(0, distance - Distance, 0);

    private void OnMoveBack() => UIScrollSpring.Begin(m_scrollView.SceneObject, m_scrollView.Transform.LocalPosition + WayTo(0), SpringStrength);

    private void OnPanelLoopClipMove(UIPanel panel)
    {
        FixBoxSize();
        Recycle();
    }
}
