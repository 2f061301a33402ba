/*
 * Runs a row of tabs of which one at a time is chosen. InitTabs stores the owner's callbacks,
 * makes the tabs that are still lacking, refreshes each shown one and then makes the first choice.
 * Clicks and SetIndex meet in OnChangeTab, which asks whether the switch is allowed, moves the
 * marker and reports it. tabBtns only grows: a tab that isn't needed is hidden and used again by a
 * later InitTabs. TabBtnGroupEx adds further marks, which like the red hint are children of the
 * tab found by name.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>Makes a row of tabs from one button, which becomes the first. What a tab shows is written by its owner's callbacks.</summary>
public class TabBtnGroup : SceneComponent
{
    private const string RED_HINT_NAME = "RedHintItem";

    [FromTemplate(Optional = true)] public Transform? focus;
    [FromTemplate(Optional = true)] public UIButton? tabBtn;
    [FromTemplate(Optional = true)] public Transform? transGrid;
    [FromTemplate(Optional = true)] public UIGrid? linesGrid;
    [FromTemplate(Optional = true)] public SceneObject? lineGo;

    protected readonly List<UIButton> tabBtns = [];

    /// <summary>
    /// When lineGo is set, this holds one line for each tab at the same index as in tabBtns;
    /// otherwise it stays empty.
    /// </summary>
    private readonly List<SceneObject> lines = [];
    private Action<UIButton, UIButton, int, bool>? m_OnChanged;
    private Action<UIButton, int>? m_OnRefresh;
    private Func<int, int, bool>? m_CanSwitch;

    public int curIndex { get; private set; }

    public int preIndex { get; private set; }

    /// <param name="onChanged">With the tab that is left, the one that is chosen, its index, and whether this is the first choice.</param>
    /// <param name="canSwitch">With the present and the wanted index; not asked for the first choice.</param>
    public void InitTabs(
        int count, int curIndex, Action<UIButton, UIButton, int, bool>? onChanged, Action<UIButton, int>? onRefresh, Func<int, int, bool>? canSwitch = null)
    {
        if (tabBtn == null)
        {
            Note("tabBtn is null. Check it.");
            return;
        }
        // Takes the marker off the tabs before any are cloned. If it still hung on tabBtn, every
        // new clone would carry a copy of it.
        SetFocus(false, null);
        (m_OnChanged, m_OnRefresh, m_CanSwitch) = (onChanged, onRefresh, canSwitch);
        // At least one tab is made even for a count of 0, so that tabBtn itself is in the list and
        // gets hidden below. After 5 tabs, a count of 3 makes none and hides those at 3 and 4.
        while (tabBtns.Count < Math.Max(count, 1))
            AddOneTab(tabBtns.Count, tabBtns.Count == 0 ? tabBtn : null);
        for (int i = 0; i < tabBtns.Count; i++)
        {
            SetTabShown(i, i < count);
            if (i >= count)
                continue;
            SetRedHint(i, false);
            OnRefreshTab(i);
        }
        // Comes after the refresh, so the owner has written the tabs before it hears of the first
        // choice.
        SetIndex(curIndex, true, true);
        // The grids are laid out last, once it is settled which tabs and lines are shown.
        if (transGrid != null && transGrid.GetComponent<UIGrid>().IsAlive(out var grid))
            grid.Reposition();
        if (linesGrid != null)
            linesGrid.Reposition();
    }

    /// <summary>-1 only takes the marker away.</summary>
    public void SetIndex(int index, bool refresh = true, bool isInit = false)
    {
        if (index == -1)
            SetFocus(false, null);
        else if (!tabBtns.IsValidIndex(index))
            Note($"index {index} is invalid.");
        else if (refresh)
            OnChangeTab(index, isInit);
    }

    public void SetFocus(bool active, UIButton? tab)
    {
        if (focus == null)
            return;
        focus.SetActive(tab != null);
        focus.SetParent(tab != null ? tab.Transform : Transform, false);
        focus.SetLocalPositionZero();
        if (tab == null || !focus.GetComponent<UISprite>().IsAlive(out var marker))
            return;
        // As the first child it lies below the tab's caption.
        focus.SiblingIndex = 0;
        // Anchored with zero offsets on its four sides, the marker fits tabs of different sizes.
        marker.Anchors.Set(tab.SceneObject, 0, 0, 0, 0);
        marker.UpdateAnchors();
    }

    public void SetChangeListener(Action<UIButton, UIButton, int, bool>? onChanged) => m_OnChanged = onChanged;

    public void SetRefreshListener(Action<UIButton, int>? onRefresh) => m_OnRefresh = onRefresh;

    public void SetRedHint(int index, bool isShow)
    {
        if (HasTab(index, "SetRedHit") && !TryShowMark(index, RED_HINT_NAME, isShow))
            Note("SetRedHit : cant find redhit gameobject. check it.");
    }

    public void SetTabShown(int index, bool show)
    {
        if (!tabBtns.IsValidIndex(index))
        {
            EngineLog.Write(LogKind.Error, $"index {index} is invalid.", this);
            return;
        }
        tabBtns[index].SetActive(show);
        if (lineGo != null)
            lines[index].SetActive(show);
    }

    protected void OnChangeTab(int index, bool isInit)
    {
        // A missing rule gives null, which isn't false, so the switch goes ahead. A refusal leaves
        // the marker and both indexes as they were.
        if (!isInit && m_CanSwitch?.Invoke(curIndex, index) == false)
            return;
        (preIndex, curIndex) = (curIndex, index);
        SetFocus(true, tabBtns[index]);
        // Going from tab 1 to tab 3 reports the tabs at 1 and 3 with index 3. The indexes are
        // already updated, so the listener can read them from the group.
        m_OnChanged?.Invoke(tabBtns[preIndex], tabBtns[index], index, isInit);
    }

    protected void OnRefreshTab(int index) => m_OnRefresh?.Invoke(tabBtns[index], index);

    /// <summary>
    /// The index must be the tab's place in tabBtns, because the click handler keeps it for good;
    /// InitTabs passes the count before the tab is added.
    /// </summary>
    protected void AddOneTab(int index, UIButton? tab)
    {
        var row = transGrid != null ? transGrid : Transform;
        if (tab == null)
        {
            tab = SceneObject.Clone(tabBtn!, row, false);
            tab.Name = tabBtn!.Name + index;
        }
        tab.Transform.SetParent(row, false);
        tabBtns.Add(tab);
        // Lines are always clones; lineGo itself stays outside the list as their model.
        if (lineGo != null)
            lines.Add(SceneObject.Clone(lineGo, linesGrid != null ? linesGrid.Transform : lineGo.Transform.Parent, false));
        PointerListener.Of(tab.SceneObject).Click = _ => OnChangeTab(index, false);
    }

    protected bool HasTab(int index, string operation)
    {
        if (!tabBtns.IsValidIndex(index))
            Note(operation + " : tab index is out of range. check it.");
        return tabBtns.IsValidIndex(index);
    }

    protected bool TryShowMark(int index, string name, bool isShow)
    {
        // SetActive accepts a missing mark, so the result can say whether it was found, no matter
        // if it was to be shown or hidden.
        var mark = tabBtns[index].Transform.Find(name);
        mark.SetActive(isShow);
        return mark != null;
    }

    protected void Note(string text) => EngineLog.Write(LogKind.Info, text, this);
}

/// <summary>Tabs that can bear a ribbon and a mark for being complete.</summary>
public class TabBtnGroupEx : TabBtnGroup
{
    private const string IS_COMPLETE_NAME = "CompleteItem";

    private static readonly ActiveHintInfo[] m_hintCfg =
        [new(TabType.TimeLimit, "TimeLimitItem"), new(TabType.Hot, "HotItem"), new(TabType.Welfare, "WelfareItem")];

    public enum TabType { Normal, TimeLimit, Hot, Welfare, Complete }

    public void SetActiveHint(int index, int tabType)
    {
        if (!HasTab(index, nameof(SetActiveHint)))
            return;
        // Goes through every ribbon, so that the one shown before is hidden. Type 2 shows HotItem
        // alone; Normal and Complete match no entry and clear all three.
        foreach (var hint in m_hintCfg)
            if (!TryShowMark(index, hint.HintObjName, (int)hint.TabType == tabType))
                Note($"SetRedHit : cant find {hint.HintObjName} gameobject. check it.");
    }

    public void SetIsComplete(int index, bool isShow)
    {
        if (HasTab(index, nameof(SetIsComplete)) && !TryShowMark(index, IS_COMPLETE_NAME, isShow))
            Note($"SetIsComplete : cant find {IS_COMPLETE_NAME} gameobject. check it.");
    }

    private sealed record ActiveHintInfo(TabType TabType, string HintObjName);
}
