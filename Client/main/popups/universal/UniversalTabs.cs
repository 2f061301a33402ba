using System.Text.Json;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>When the player has looked at each offer; every faction has its own.</summary>
public sealed record UniversalTabsShowStatus(UTShowStatus[]? TabsAlreadyShown);

/// <param name="ShowDate">In ticks of the server's time.</param>
public sealed record UTShowStatus(int TabId, long ShowDate);

/// <summary>The offers that the server composes itself, on the three places that the home page has for them.</summary>
public sealed class GUIMainUniversalTabsController : SceneComponent
{
    [FromTemplate] private GUIMainUniversalTab[] m_tabs = [];

    private static string StatusKey => ClientConfigurationPrefKeys.GetFractionKey(ClientConfiguration.Instance.PrefKeys.UniversalTabsView);

    private static List<UniversalTab> Tabs => ClientMainContext.SaleConfiguration.Tabs ?? [];

    /// <summary>The window of that offer has been shown now.</summary>
    public static void OnWindowShow(int tabId) => SaveTabsViewConfiguration(
        LoadTabsViewConfiguration().Where(status => status.TabId != tabId).Append(new(tabId, Utils.ServerDateTimeNow.Ticks)));

    public static UTShowStatus[] LoadTabsViewConfiguration() =>
        Preferences.GetString(StatusKey, "") is { Length: > 0 } text ? JsonSerializer.Deserialize<UniversalTabsShowStatus>(text)!.TabsAlreadyShown ?? [] : [];

    /// <summary>Whoever is over makes room for the next.</summary>
    public void UpdateTabs()
    {
        var running = Tabs.FindAll(tab => tab.NoDate || MainUI.SecondsUntil(tab.Dt) > 0);
        foreach (var (place, tab) in m_tabs.Index())
            tab.Show(running.ElementAtOrDefault(place));
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Store.Changed += UpdateTabs;
        ClearOutdatedIds();
        UpdateTabs();
    }

    protected override void OnDisabled()
    {
        if (!ClientMainContext.IsWarm)
            MainUI.Screen.Store.Changed -= UpdateTabs;
    }

    private static void ClearOutdatedIds()
    {
        var known = LoadTabsViewConfiguration();
        if (Array.Exists(known, IsOutdated))
            SaveTabsViewConfiguration(known.Where(status => !IsOutdated(status)));
    }

    private static bool IsOutdated(UTShowStatus status) => !Tabs.Exists(tab => tab.tId == status.TabId);

    private static void SaveTabsViewConfiguration(IEnumerable<UTShowStatus> status)
    {
        Preferences.SetString(StatusKey, JsonSerializer.Serialize(new UniversalTabsShowStatus([.. status])));
        Preferences.Save();
    }
}

/// <summary>One of these offers, with an icon or a picture. It lights up again eight hours after it was looked at.</summary>
public sealed class GUIMainUniversalTab : GUIMainBadge
{
    private const double HoursOfRest = 8;

    [FromTemplate] private GUIMainUniversalTabsController m_tabsController = null!;
    [FromTemplate] private UISprite m_spriteIconBig = null!, m_spriteIconSmall = null!;
    [FromTemplate] private GUIServerPicture m_imageIcon = null!;

    private UniversalTab? m_data;

    /// <param name="tab">Null leaves the place empty.</param>
    public void Show(UniversalTab? tab)
    {
        bool isNew = tab?.tId != m_data?.tId;
        m_data = tab;
        if (isNew && tab != null)
            SetIcon(tab);
        UpdateContent();
    }

    public void ShowWindow()
    {
        if (m_data is not { } tab)
            return;
        GUIMainUniversalTabsController.OnWindowShow(tab.tId);
        MainUI.Screen.UniversalWindow.Run(tab.Action, isWaiting: false);
        UpdateContent();
    }

    protected override void UpdateContent()
    {
        if (m_data is not { } tab)
            Hide();
        else if (tab.NoDate || MainUI.SecondsUntil(tab.Dt) > 0)
        {
            Show(tab.NoDate ? null : tab.Dt);
            SetEffect(IsLit(tab));
        }
        else
            m_tabsController.UpdateTabs();
    }

    protected override void OnClick() => ShowWindow();

    private static bool IsLit(UniversalTab tab)
    {
        long lastLook = GUIMainUniversalTabsController.LoadTabsViewConfiguration().LastOrDefault(status => status.TabId == tab.tId)?.ShowDate ?? 0;
        return tab.ShowEffect && (Utils.ServerDateTimeNow - new DateTime(lastLook)).TotalHours > HoursOfRest;
    }

    /// <summary>Offers that sell something have the larger one. A picture takes its place when it has come.</summary>
    private void SetIcon(UniversalTab tab)
    {
        bool isSale = tab.IconType == UniversalTab.ICON_TYPE_SALE;
        var icon = isSale ? m_spriteIconBig : m_spriteIconSmall;
        (isSale ? m_spriteIconSmall : m_spriteIconBig).SetActive(false);
        icon.SpriteName = tab.Icon;
        m_imageIcon.Load(tab.Url, ResourceCategory.Texture, picture => icon.SetActive(picture == null));
    }
}
