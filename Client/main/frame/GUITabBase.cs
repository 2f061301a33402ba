namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A section in a page's list, on a toggle. While it is chosen its label is lit, and its own part of the page is shown.</summary>
public class GUITabBase : SceneComponent
{
    [FromTemplate(Optional = true)] private SceneObject? showSp, m_redPoint;
    [FromTemplate(Optional = true)] private UILabel? label;
    [FromTemplate] private Color select_color = Colors.ToggleSelect, deselect_color = Colors.ToggleUnSelect;

    /// <summary>Runs when it has been chosen.</summary>
    public Action? ClickAction { get; set; }

    public bool IsSelected => Toggle.Value;

    private UIToggle Toggle => GetComponent<UIToggle>()!;

    public void TabSelect() => Toggle.Value = true;

    public void UpdateRed(bool isShown)
    {
        if (m_redPoint != null)
            m_redPoint.SetActive(isShown);
    }

    protected virtual void OnSelected() => ShowState(true, select_color);

    protected virtual void OnDeselected() => ShowState(false, deselect_color);

    protected override void OnCreated()
    {
        Toggle.Changed += OnToggle;
        ShowWhetherSelected();
    }

    protected override void OnDestroyed() => Toggle.Changed -= OnToggle;

    private void OnToggle()
    {
        ShowWhetherSelected();
        if (IsSelected)
            ClickAction?.Invoke();
    }

    private void ShowWhetherSelected()
    {
        if (IsSelected)
            OnSelected();
        else
            OnDeselected();
    }

    private void ShowState(bool isSelected, Color color)
    {
        if (showSp != null)
            showSp.SetActive(isSelected);
        if (label != null)
            label.Color = color;
    }
}
