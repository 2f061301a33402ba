/*
 * Ties the research page together: a tab chooses a type, the reconstructor draws its tree, and one
 * of three panels explains the type or the chosen slot. ActiveTab and ActiveUpgradeAnchor hold the
 * choice, and SetActiveTab clears the anchor before it draws another tree. While the page is
 * enabled it listens to Research.Changed, and Redraw then refreshes the tabs, the tree and the
 * visible panel without changing the choice. Links from elsewhere arrive in FollowLink and pass
 * through the same selection methods.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

using upgrades;

/// <summary>The page of research: the types at the left, the tree of the chosen one in the middle, all about either at the right.</summary>
public sealed class GUIMainUpgradesWindow : GUIMainAbstractWindow, ILinkTarget
{
    [FromTemplate] private UIToggle m_unitsToggle = null!, m_buildingsToggle = null!;
    [FromTemplate] private GUIMainUpgradesTabsReconstructor m_tabsReconstructor = null!;
    [FromTemplate] private GUIMainUpgradesReconstructor m_reconstructor = null!;
    [FromTemplate] private GUIMainUpgradeInfo m_upgradeInfo = null!;
    [FromTemplate] private GUIMainUnitInfo m_unitInfo = null!;
    [FromTemplate] private GUIMainBuildingInfo m_buildingInfo = null!;

    /// <summary>The type that is shown; null only before the page is first opened.</summary>
    public GUIMainUpgradesTab? ActiveTab { get; private set; }

    /// <summary>The chosen slot; null while the type itself is explained.</summary>
    public GUIMainUpgradeAnchor? ActiveUpgradeAnchor
    {
        get;
        set
        {
            field = value;
            // Clearing the anchor leaves the panels alone; SetActiveTab calls ExplainType
            // afterwards to replace the slot's panel.
            if (value == null)
                return;
            m_reconstructor.SelectAnchor(value);
            ShowPanel(m_upgradeInfo);
            m_upgradeInfo.Initiate(value.Upgrade);
        }
    }

    private static ResearchPushes Research => MainUI.Screen.Research;

    /// <summary>Such as "unit;30;2": the type, and the line of research.</summary>
    public void FollowLink(string[] selectors)
    {
        (selectors[0] == "unit" ? m_unitsToggle : m_buildingsToggle).Value = true;
        // Parts that the link lacks become null. A null id matches no tab and is logged, while a
        // null slot opens the type without choosing a line.
        if (m_tabsReconstructor.Items.FirstOrDefault(item => item.Prototype.Id.ToString() == selectors.ElementAtOrDefault(1)).IsAlive(out var tab))
            SelectItem(tab, selectors.ElementAtOrDefault(2));
        else
            SCDebug.Error("NO PROTOTYPE");
    }

    public void SetActiveTab(GUIMainUpgradesTab tab)
    {
        if (ActiveTab != null)
            ActiveTab.Select(false);
        (ActiveTab, ActiveUpgradeAnchor) = (tab, null);
        tab.Select(true);
        m_reconstructor.Initiate(tab.Prototype);
        ExplainType();
    }

    /// <summary>Shows for a moment where it is researched.</summary>
    public void BlinkSlotOf(UpgradeLevel level)
    {
        if (m_reconstructor.GetUpgradeAnchorByUpgradeLevel(level).IsAlive(out var anchor))
            m_reconstructor.Blink(anchor);
    }

    public void SelectActiveAnchorAgain()
    {
        if (ActiveUpgradeAnchor != null)
            m_reconstructor.SelectAnchor(ActiveUpgradeAnchor);
        else
            m_reconstructor.ClearSelection();
    }

    /// <summary>The stage takes the place of the home page's land at once: they would stand in one another.</summary>
    public override void PlayOpenAni(Action? callback)
    {
        // The callback runs before the stage appears, and the base gets null so that it isn't run
        // a second time.
        callback?.Invoke();
        m_reconstructor.ShowStage(true);
        base.PlayOpenAni(null);
    }

    public override void PlayCloseAni(Action? callback)
    {
        m_reconstructor.ShowStage(false);
        base.PlayCloseAni(callback);
    }

    protected override void OnCreated() => m_buildingInfo.LevelSelected += m_reconstructor.SelectBuildingLevel;

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        // Changes that happen while the page is disabled are not heard, so an already chosen tab
        // is redrawn right below.
        Research.Changed += Redraw;
        if (ActiveTab == null)
            ShowCategory();
        else
            Redraw();
    }

    protected override void OnDisabled()
    {
        // Research is reached through the screen, so once that is gone there is nothing to
        // unsubscribe from.
        if (ClientMainContext.Screen != null)
            Research.Changed -= Redraw;
    }

    private void ShowCategory()
    {
        // Sorted by unit or building order first, then reduced to the types open to the player;
        // Where keeps that order.
        m_tabsReconstructor.GUIUpdate((m_unitsToggle.Value
            ? ClientMainContext.UnitPrototypes.OrderBy(GUIUtils.GetUnitTypeOrderForSorting)
            : ClientMainContext.BuildingPrototypes.OrderBy(GUIUtils.GetBuildingTypeOrderForSorting).AsEnumerable<Prototype>()).Where(Upgrades.IsOpenTo));
        // First throws on an empty list, so at least one type of the category has to be open.
        SetActiveTab(m_tabsReconstructor.Items.First());
    }

    private void SelectItem(GUIMainUpgradesTab tab, string? slot)
    {
        SetActiveTab(tab);
        m_tabsReconstructor.ScrollTo(tab);
        if (slot == null)
            return;
        // A slot that is no number, or that the tree lacks, is logged, and the type stays selected
        // with its own panel.
        if (int.TryParse(slot, out var number) && m_reconstructor.GetUpgradeAnchorBySlot(number).IsAlive(out var anchor))
            ActiveUpgradeAnchor = anchor;
        else
            SCDebug.Error("No slot with number " + slot, "No slot with number");
    }

    private void Redraw()
    {
        foreach (var tab in m_tabsReconstructor.Items)
            tab.Recalculate();
        m_reconstructor.Redraw();
        // The panel has to match the choice: the slot's while an anchor is set, otherwise that of
        // the type.
        if (ActiveUpgradeAnchor != null)
            m_upgradeInfo.ReInitiate();
        else
            ExplainType();
    }

    private void ExplainType()
    {
        if (ActiveTab!.Prototype is BuildingType building)
        {
            ShowPanel(m_buildingInfo);
            m_buildingInfo.Initiate(building, forcedLastLevel: true);
        }
        else
        {
            ShowPanel(m_unitInfo);
            // Whatever is not a building is cast to UnitType, so a third kind of prototype would
            // throw here.
            m_unitInfo.Initiate((UnitType)ActiveTab.Prototype);
        }
    }

    private void ShowPanel(SceneComponent shown)
    {
        // Hides the other two in the same pass, so one panel is visible at a time. A new panel has
        // to be added to this array, or it would stay open beside the others.
        foreach (var panel in new SceneComponent[] { m_upgradeInfo, m_unitInfo, m_buildingInfo })
            panel.SetActive(panel == shown);
    }
}
