/*
 * Builds the row of tabs on the clan page and switches the page's two panels between them.
 * GUIMainClanWindow calls InitiateTabs, which drops the old tabs, makes one for each category that
 * ClanRoles grants and selects the first. Selection runs through the ActiveTab setter: it unmarks
 * the old tab and calls OnTabSelect on the new one, which tells the central and right panels of
 * ClanPage what to show. A click on a tab takes the same path.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

public enum ClanTabCategory { CreateClan, JoinClan, Info, Members, Battles, Requests, Settings, History }

/// <summary>The tabs of the page. They follow from what the player is in his clan, and are made anew when that changes.</summary>
public sealed class GUIMainClanTabsReconstructor : SceneComponent
{
    private readonly List<GUIMainClanTab> m_items = [];

    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UIGrid m_grid = null!;

    /// <summary>
    /// Null when the tabs were made for a player without ClanRoles.MayAdmit, so callers have to
    /// test it before use.
    /// </summary>
    public GUIMainClanTab? RequestsTab => m_items.Find(tab => tab.Category == ClanTabCategory.Requests);

    public GUIMainClanTab? ActiveTab
    {
        get;
        set
        {
            // A click on the tab that is already active ends here and doesn't make the panels load
            // their content again.
            if (field == value)
                return;
            if (field != null)
                field.OnTabDeselect();
            field = value;
            if (value != null)
                value.OnTabSelect();
        }
    }

    public void InitiateTabs()
    {
        // Has to come before the tabs are destroyed: the setter still calls OnTabDeselect on the
        // old one, and afterwards no destroyed tab is held as active.
        ActiveTab = null;
        foreach (var tab in m_items)
            SceneObject.Destroy(tab.SceneObject);
        m_items.Clear();
        m_items.AddRange(FindCategories().Select(CreateTab));
        m_grid.RepositionNext = true;
        // Index 0 exists in each case, as FindCategories returns at least two categories. This
        // also fills the panels, with CreateClan for a player without a clan and Info for a
        // member.
        ActiveTab = m_items[0];
    }

    private static IEnumerable<ClanTabCategory> FindCategories()
    {
        if (ClanRoles.Clan == null)
            return [ClanTabCategory.CreateClan, ClanTabCategory.JoinClan];
        // The order here is the order in which the tabs are made. A leader who may also admit gets
        // Info, Members, Battles, History, Requests, Settings.
        List<ClanTabCategory> categories = [ClanTabCategory.Info, ClanTabCategory.Members, ClanTabCategory.Battles, ClanTabCategory.History];
        if (ClanRoles.MayAdmit)
            categories.Add(ClanTabCategory.Requests);
        if (ClanRoles.IsLeader)
            categories.Add(ClanTabCategory.Settings);
        return categories;
    }

    private GUIMainClanTab CreateTab(ClanTabCategory category)
    {
        var tab = LoomTools.AddChild(m_grid.SceneObject, m_itemPrefab)!.GetComponent<GUIMainClanTab>()!;
        tab.Initiate(category);
        return tab;
    }
}

public sealed class GUIMainClanTab : SceneComponent, ILocalizable
{
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private SceneObject m_chosen = null!;
    [FromTemplate] private GUIMainNewChatUnreadIndicator m_indicatorUnread = null!;

    public ClanTabCategory Category { get; private set; }

    public void Initiate(ClanTabCategory category)
    {
        SceneObject.SetActive(true);
        // The name carries the enum's number, so Info becomes item_2 and History item_7; moving a
        // member of the enum changes these names.
        SceneObject.Name = $"item_{(int)category}";
        Category = category;
        UpdateUnreadIndicator(category == ClanTabCategory.Requests ? ClientMainContext.ClanConfiguration.ClanCallCount : 0);
        OnLocalizationChange();
    }

    public void OnLocalizationChange()
    {
        // Info and CreateClan have no arm of their own and share the last one. Category must be
        // set before this runs, which is why Initiate calls it at its end.
        var (textId, icon) = Category switch
        {
            ClanTabCategory.JoinClan => (1560, "ico_clan_request"),
            ClanTabCategory.Members => (31, "ico_clan_consist"),
            ClanTabCategory.Battles => (32, "ico_clan_battles"),
            ClanTabCategory.Requests => (33, "ico_clan_request"),
            ClanTabCategory.Settings => (34, "ico_clan_setting"),
            ClanTabCategory.History => (1609, "ico_clan_chronicle"),
            _ => (30, "ico_clan_info"),
        };
        (m_labelName.Text, m_icon.SpriteName) = (Texts.Get(textId), icon);
    }

    public void UpdateUnreadIndicator(int count) => m_indicatorUnread.SetCount(count);

    public void OnTabSelect()
    {
        m_chosen.SetActive(true);
        var (central, right) = (ClanPage.Central, ClanPage.Right);
        // Where only one panel is shown here, that one fills the other side.
        switch (Category)
        {
            case ClanTabCategory.CreateClan:
                right.ShowClanCreate();
                central.ShowClanCreate();
                break;
            case ClanTabCategory.JoinClan:
                right.ShowClanJoin();
                break;
            case ClanTabCategory.Info:
                central.ShowClanInfo();
                right.ShowClanLeave();
                break;
            case ClanTabCategory.Members:
                right.ShowClanSort();
                break;
            case ClanTabCategory.Battles:
                central.ShowClanBattles();
                right.ShowBattlesDescription();
                break;
            case ClanTabCategory.Requests:
                central.ShowRequestList();
                break;
            case ClanTabCategory.Settings:
                central.ShowClanSettings();
                right.ShowSettingsDescription();
                break;
            case ClanTabCategory.History:
                central.ShowHistoryList();
                break;
        }
    }

    public void OnTabDeselect() => m_chosen.SetActive(false);

    /// <summary>
    /// Goes through the setter rather than OnTabSelect, or the tab chosen before would stay marked.
    /// </summary>
    private void OnClick() => ClanPage.Tabs.ActiveTab = this;
}
