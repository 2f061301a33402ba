/*
 * Lets the user pick one of a fixed set of buttons from a list that folds out under a main button.
 * OnCreated collects the entries and wires the clicks, so InitDropDownList can only choose an
 * entry after it has run. A click on an entry and SetIndex both end in OnChangeTab, which moves
 * the marker, folds the list and reports the choice.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>A drop-down whose entries are the buttons that its template has.</summary>
public class DropDownList : SceneComponent
{
    [FromTemplate] public UIButton btnMain = null!;
    [FromTemplate] public Transform sign = null!;
    [FromTemplate(Optional = true)] public UILabel? btnMainText;
    [FromTemplate(Optional = true)] public Transform? focus;
    [FromTemplate] public Transform dropDownList = null!;
    [FromTemplate] public Transform itemParent = null!;

    private readonly List<UIButton> dropDownItems = [];
    private Action<UIButton, UIButton, int>? m_OnChanged;
    private int curIndex;

    /// <param name="onChanged">With the entry that is left, the one that is chosen, and its index.</param>
    public void InitDropDownList(int curIndex, Action<UIButton, UIButton, int>? onChanged)
    {
        // The listener is set before the index, so the first choice is reported too. On a fresh
        // list curIndex is 0, so choosing 2 reports entry 0 as the one that is left.
        SetFocus(false, null);
        SetChangeListener(onChanged);
        SetIndex(curIndex);
    }

    public void SetChangeListener(Action<UIButton, UIButton, int>? onChanged) => m_OnChanged = onChanged;

    /// <summary>-1 only takes the marker away.</summary>
    public void SetIndex(int index)
    {
        if (index == -1)
            SetFocus(false, null);
        else if (dropDownItems.IsValidIndex(index))
            OnChangeTab(index);
        else
            EngineLog.Write(LogKind.Info, $"index {index} is invalid.", this);
    }

    public void SetFocus(bool active, UIButton? entry)
    {
        if (focus == null)
            return;
        // Without an entry the marker is hidden and kept under dropDownList. The parent is set
        // first, since the position zeroed next is relative to it.
        focus.SetActive(entry != null);
        focus.SetParent(entry != null ? entry.Transform : dropDownList, false);
        focus.SetLocalPositionZero();
        if (entry != null && btnMainText != null)
            btnMainText.Text = entry.GetComponentInChildren<UILabel>()!.Text;
    }

    protected override void OnCreated()
    {
        PointerListener.Of(btnMain.SceneObject).Click = _ => SetDropDownListActive(!dropDownList.SceneObject.ActiveInHierarchy);
        SetDropDownListActive(false);
        // Children without a button are skipped and leave no gap: an entry's index is its place in
        // dropDownItems, not among the children.
        foreach (var child in itemParent)
            if (child.GetComponent<UIButton>().IsAlive(out var entry))
                AddItem(dropDownItems.Count, entry);
    }

    private void AddItem(int index, UIButton entry)
    {
        dropDownItems.Add(entry);
        PointerListener.Of(entry.SceneObject).Click = _ => OnChangeTab(index);
    }

    private void SetDropDownListActive(bool isShow)
    {
        dropDownList.SetActive(isShow);
        sign.SetLocalScaleEx(1, isShow ? -1 : 1, 1);
    }

    private void OnChangeTab(int index)
    {
        // Choosing the present entry again is reported as well, with the same entry twice.
        int preIndex = curIndex;
        curIndex = index;
        SetFocus(true, dropDownItems[index]);
        SetDropDownListActive(false);
        m_OnChanged?.Invoke(dropDownItems[preIndex], dropDownItems[index], index);
    }
}
