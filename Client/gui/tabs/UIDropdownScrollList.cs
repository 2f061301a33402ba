/*
 * Shows a list of keyed texts from which one is chosen, with entries cloned from a prefab. The
 * owner fills items and calls InitList, which makes or reuses an entry for each key, sizes the
 * background and chooses the first key. UIDropdownBase holds the choice, the opening and the
 * closing; its subclasses decide how the list is opened and who is told through Report. While the
 * list is open it listens to Pointer.Pressed, and it has to let go of that event when it closes or
 * is disabled.
 */
namespace com.stonecrow.vyr.gui;

public class UIDropdownItem : SceneComponent
{
    [FromTemplate] public UILabel mLabel = null!;
    [FromTemplate] public Color mDefaultColor = Color.White;
    [FromTemplate] public Color mSelectedColor = Color.White;

    public void SetText(string text) => mLabel.Text = text;

    public void Select(bool isSelected) => mLabel.Color = isSelected ? mSelectedColor : mDefaultColor;

    /// <summary>Tells the entry its key.</summary>
    public virtual void OnChange(int index)
    {
    }

    public virtual void RefreshRedPointState(bool isShow)
    {
    }
}

/// <summary>A list of texts by keys that grows with them until it has to scroll. A press outside closes it.</summary>
public abstract class UIDropdownBase : SceneComponent
{
    /// <summary>
    /// Means that nothing is chosen, so -1 can't serve as a key in items.
    /// </summary>
    private const int NoKey = -1;

    /// <summary>To be filled before <see cref="InitList"/>.</summary>
    public Dictionary<int, string> items = [];

    [FromTemplate] public UILabel mLabel = null!;
    [FromTemplate] public Transform mArrow = null!;
    [FromTemplate] public SceneObject mDropdownList = null!;
    [FromTemplate] public UITable mTable = null!;
    [FromTemplate] public UIScrollView mScrollView = null!;
    [FromTemplate] public SceneObject mItemPrefab = null!;
    [FromTemplate] public UISprite mBackgroud = null!;

    /// <summary>
    /// Entries by key. They are kept when their key leaves items, and only hidden until it comes
    /// back.
    /// </summary>
    protected readonly Dictionary<int, UIDropdownItem> mDropDownItems = [];

    /// <summary>The list has opened (true) or closed.</summary>
    public event Action<bool>? onOpen;

    private int? mItemHeight;
    private int mCurIndex = NoKey;

    public string value => items.GetValueOrDefault(mCurIndex, "");

    public int GetCurIndex() => mCurIndex;

    /// <summary>Chooses the first key and reports it.</summary>
    public void InitList()
    {
        // Before the first InitList the background is as high as one entry. That height is
        // remembered, because the background is resized to the whole list below.
        mItemHeight ??= mBackgroud.Height;
        foreach (var (key, item) in mDropDownItems)
            item.SetActive(items.ContainsKey(key));
        foreach (var (key, text) in items)
            Fill(key, text);
        mTable.Reposition();
        mScrollView.ResetPosition();
        // With entries 40 high and a panel of 200, three entries give 120 and ten give 200, where
        // scrolling begins.
        mBackgroud.Height = Math.Min(mItemHeight.Value * items.Count, (int)mScrollView.Panel!.Height);
        // With no items this sets NoKey: value is then empty, the label keeps its old text, and
        // the report is still made.
        SetCurIndex(items.Keys.FirstOrDefault(NoKey), true);
    }

    public void SetCurIndex(int index, bool callback)
    {
        // The old entry is cleared before the new one is marked, so choosing the same key again
        // leaves it marked.
        OnItemSelected(mCurIndex, false);
        OnItemSelected(mCurIndex = index, true);
        if (items.TryGetValue(index, out string? text))
            mLabel.Text = text;
        if (callback)
            Report();
    }

    public virtual void ShowList() => SetOpen(true);

    public virtual void HideList() => SetOpen(false);

    protected override void OnCreated() => mItemPrefab.SetActive(false);

    protected override void OnDisabled() => Pointer.Pressed -= OnPressListener;

    protected abstract void Report();

    protected virtual void OnPressOutside() => HideList();

    private void Fill(int key, string text)
    {
        if (!mDropDownItems.TryGetValue(key, out var item))
            mDropDownItems[key] = item = LoomTools.AddChild(mScrollView.SceneObject, mItemPrefab)!.GetComponent<UIDropdownItem>()!;
        // Puts the entry last. Since this is done for each key in turn, reused and new entries end
        // up in the order in which items yields them.
        item.Transform.SiblingIndex = int.MaxValue;
        item.SetText(text);
        item.OnChange(key);
        item.Select(false);
        PointerListener.Of(item.SceneObject).Click = _ => OnSelectItem(key);
    }

    private void SetOpen(bool isOpen)
    {
        // Listeners hear only of real changes, and hear of them before the list itself is
        // switched.
        if (mDropdownList.ActiveSelf != isOpen)
            onOpen?.Invoke(isOpen);
        mDropdownList.SetActive(isOpen);
        // Only the sign of Y is changed, so the arrow keeps whatever size the template gave it.
        mArrow.LocalScale = mArrow.LocalScale with { Y = MathF.Abs(mArrow.LocalScale.Y) * (isOpen ? -1 : 1) };
        // Removing the listener first keeps it from being added twice when an open list is opened
        // again.
        Pointer.Pressed -= OnPressListener;
        if (isOpen)
            Pointer.Pressed += OnPressListener;
    }

    private void OnPressListener(SceneObject? pressed, bool isPressed)
    {
        // Tests the whole control, not just the list. If a press on the opening button counted as
        // outside, it would close the list and the click that follows would open it again.
        if (isPressed && !Transform.IsUnderPointer())
            OnPressOutside();
    }

    private void OnSelectItem(int key)
    {
        SetCurIndex(key, true);
        HideList();
    }

    private void OnItemSelected(int key, bool isSelected)
    {
        if (mDropDownItems.TryGetValue(key, out var item))
            item.Select(isSelected);
    }
}

/// <summary>Opens below its own button.</summary>
public class UIDropdownScrollList : UIDropdownBase
{
    [FromTemplate] public UIButton mBtnDropdown = null!;

    public event Action? onChange;

    public void SetDroplListLocalPosXYZ(float x, float y, float z) => mDropdownList.Transform.SetLocalPositionEx(x, y, z);

    protected override void OnCreated()
    {
        base.OnCreated();
        PointerListener.Of(mBtnDropdown.SceneObject).Click = _ => OnBtnDropdownClick();
    }

    protected override void OnEnabled() => HideList();

    protected override void Report() => onChange?.Invoke();

    protected void OnBtnDropdownClick()
    {
        if (mDropdownList.ActiveSelf)
            HideList();
        else
            ShowList();
    }
}

/// <summary>One list that opens wherever it is needed, and hands the opener's parameters back however it is closed.</summary>
public class UIBindDropList : UIDropdownBase
{
    private Action<Dictionary<string, object?>?>? m_onChange;
    private Dictionary<string, object?>? m_param_dic;

    public void SetCallBack(Action<Dictionary<string, object?>?>? callback) => m_onChange = callback;

    public void OpenParam(Dictionary<string, object?> dic, Transform parent, Vector3 offset, int index)
    {
        // The parameters are kept as they are and given back unchanged; the listener reads the
        // choice from GetCurIndex or value.
        m_param_dic = dic;
        // Must come before ShowList, which does nothing while the object is switched off.
        SceneObject.SetActive(true);
        Transform.SetParent(parent, false);
        Transform.LocalPosition = offset;
        ShowList();
        // Marks the present value without reporting it, as the user hasn't chosen anything yet.
        SetCurIndex(index, false);
    }

    public override void ShowList()
    {
        if (SceneObject.ActiveSelf)
            base.ShowList();
    }

    public override void HideList()
    {
        base.HideList();
        SceneObject.SetActive(false);
    }

    protected override void Report() => m_onChange.SCSafeInvoke(m_param_dic);

    /// <summary>
    /// Reports the standing choice too, so the opener gets an answer even if nothing new was
    /// picked.
    /// </summary>
    protected override void OnPressOutside()
    {
        HideList();
        Report();
    }
}
