namespace VYR_Assets.Scripts.LoomEx;

/// <summary>Snaps the scroll view of its object to whole pages, and may turn them by itself, back and forth. Scripts are told of every turn.</summary>
public class UIDragPage : SceneComponent
{
    private const float SpringStrength = 8;
    private const float MaskZ = -100;

    /// <summary>A page's length along the way in which the view scrolls.</summary>
    [FromTemplate] public float pageWidth;

    /// <summary>A shorter drag springs back.</summary>
    [FromTemplate] public int EffortsFlip = 50;
    [FromTemplate] public int pageNums;
    [FromTemplate] public bool autoSwitch = true;

    /// <summary>In seconds.</summary>
    [FromTemplate] public int switchInterval = 4;

    private UIScrollView mScrollView = null!;
    private BoxCollider boxMask = null!;
    private int mPageIndex = 1;
    private float nowLocation, lastSwitch;
    private bool isForward = true;

    /// <summary>Counted from 1.</summary>
    public int pageIndex
    {
        get => mPageIndex;
        set
        {
            if (value != mPageIndex)
                TurnTo(Math.Max(Math.Min(value, pageNums), 1));
        }
    }

    private bool isHorizontal => mScrollView.Movement == ScrollMovement.Horizontal;

    private bool isSpringMove => boxMask.Enabled;

    /// <summary>How far the content was moved on from the first page.</summary>
    private float Location => isHorizontal ? mScrollView.Panel!.ClipOffset.X : -mScrollView.Panel!.ClipOffset.Y;

    /// <summary>Moves the content to the right or up: a vertical pager goes on to its next page by this.</summary>
    public void PreviousPage() => TurnTo(mPageIndex + (isHorizontal ? -1 : 1));

    public void NextPage() => TurnTo(mPageIndex + (isHorizontal ? 1 : -1));

    protected override void OnCreated()
    {
        mScrollView = SceneObject.GetComponentOrAdd<UIScrollView>();
        (mScrollView.DragStarted, mScrollView.DragFinished) = (OnDragStarted, OnDragFinished);
        // The wheel would leave it between two pages.
        mScrollView.WheelFactor = 0;
        // The panel cuts the mask to the part that is shown.
        boxMask = LoomTools.AddChild<BoxCollider>(SceneObject);
        (boxMask.Center, boxMask.Size, boxMask.Enabled) = (new(0, 0, MaskZ), new(100000, 100000, 0), false);
    }

    protected override void OnUpdate()
    {
        if (!autoSwitch || pageNums < 2 || mScrollView.IsDragging || isSpringMove)
            return;
        if (lastSwitch >= switchInterval)
        {
            isForward = isForward ? mPageIndex < pageNums : mPageIndex == 1;
            pageIndex += isForward ? 1 : -1;
        }
        lastSwitch += Clock.Delta;
    }

    private void OnDragStarted() => nowLocation = Location;

    private void OnDragFinished()
    {
        float way = Location - nowLocation;
        TurnTo(mPageIndex + (MathF.Abs(way) < EffortsFlip ? 0 : MathF.Sign(way)));
    }

    /// <summary>Nothing happens for a page that isn't there.</summary>
    private void TurnTo(int page)
    {
        if (page < 1 || page > pageNums)
            return;
        (mPageIndex, lastSwitch, boxMask.Enabled) = (page, 0, true);
        float way = pageWidth * (page - 1) - Location;
        var target = Transform.LocalPosition + (isHorizontal ? new Vector3(-way, 0, 0) : new Vector3(0, way, 0));
        UIScrollSpring.Begin(SceneObject, target, SpringStrength).Finished = () => boxMask.Enabled = false;
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_DRAG_PAGE_CHANGE, page);
    }
}
