namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Knows the pages of the main screen, their tabs, which page is shown and where "back" leads. Tabs make the pages.</summary>
public sealed class GUIMainDispatcher : SceneComponent
{
    [FromTemplate] private SceneObject m_mainWindowPrefab = null!;
    [FromTemplate] private SceneObject m_trevikPanelPrefab = null!;
    [FromTemplate] private SceneObject m_developmentLabelPrefab = null!;

    private readonly Dictionary<Type, GUIMainAbstractWindow> m_pages = [];
    private readonly List<GUIMainWindowTab> guiMainWindowTabs = [];

    // The pages that were left since the home page: a return to one of them adds nothing to the way back.
    private readonly HashSet<GUIMainAbstractWindow> m_tempWindows = [];

    [field: FromTemplate] public SceneObject GUIRoot { get; private set; } = null!;
    public UIRoot UIRoot => GUIRoot.GetComponent<UIRoot>()!;
    public GUIMainWindow MainWindow { get; private set; } = null!;

    /// <summary>The tab whose page is shown.</summary>
    public GUIMainWindowTab? CurrentTab { get; set; }

    public Stack<GUIMainAbstractWindow> StackWindows { get; } = new();
    public GUIMainAbstractWindow? PrevActiveWindow { get; private set; }

    public GUIMainAbstractWindow? ActiveWindow
    {
        get;
        set
        {
            (PrevActiveWindow, field) = (field, value);
            if (value is GUIMainHomeWindow)
            {
                StackWindows.Clear();
                m_tempWindows.Clear();
            }
            else if (PrevActiveWindow != null && !m_tempWindows.Contains(value!))
            {
                StackWindows.Push(PrevActiveWindow);
                m_tempWindows.Add(PrevActiveWindow);
            }
        }
    }

    /// <summary>False as soon as another page is chosen, while the home page still moves out.</summary>
    public bool IsAtHome => ActiveWindow == HomeWindow && HomeWindow.WindowTab.Toggle.Value;

    /// <summary>The player has gone nowhere since the main screen has come.</summary>
    public bool IsAtFirstPage => PrevActiveWindow == null;

    /// <summary>A page is sliding out or in.</summary>
    public bool IsTurning => CurrentTab != null && CurrentTab.Window!.PanelAnimationCtrl.IsAlive(out var animation) && animation.IsPlaying;

    // These two come with their tabs. All other pages are null until they are first opened.
    public GUIMainHomeWindow HomeWindow => GetPage<GUIMainHomeWindow>()!;
    public GUIMainStrategicMapWindow StrategicMapWindow => GetPage<GUIMainStrategicMapWindow>()!;

    public GUIMainSettingsWindow? SettingsWindow => GetPage<GUIMainSettingsWindow>();
    public GUIMainPVPWindow? PVPWindow => GetPage<GUIMainPVPWindow>();
    public GUIMainActiveSystemWindow? ActiveSystemWindow => GetPage<GUIMainActiveSystemWindow>();
    public GUIMainSocialWindow? SocialWindow => GetPage<GUIMainSocialWindow>();
    public GUIMainNewChatWindow? ChatWindow => GetPage<GUIMainNewChatWindow>();

    /// <summary>No page: it opens over whatever is there.</summary>
    public GUIMainModifyNewChatWindow? NewChatWindow { get; set; }

    public GUIMainMailWindow? MailWindow => GetPage<GUIMainMailWindow>();
    public GUINewMailWindow? NewMailWindow => GetPage<GUINewMailWindow>();
    public GUIMainQuestWindow? QuestWindow => GetPage<GUIMainQuestWindow>();
    public GUICustomWindow? CustomWindow => GetPage<GUICustomWindow>();
    public GUIMainCasinoWindow? CasinoWindow => GetPage<GUIMainCasinoWindow>();
    public GUIMainForFightWindow? ForFightWindow => GetPage<GUIMainForFightWindow>();
    public GUIMainStoreWindow? StoreWindow => GetPage<GUIMainStoreWindow>();
    public GUIMainTalentWindow? TelentWindow => GetPage<GUIMainTalentWindow>();
    public GUIMainUpgradesWindow? UpgradesWindow => GetPage<GUIMainUpgradesWindow>();
    public GUIMainClanWindow? ClanWindow => GetPage<GUIMainClanWindow>();
    public GUIMainRatingWindow? RatingWindow => GetPage<GUIMainRatingWindow>();
    public GUIMainBackpackWindow? BackpackWindow => GetPage<GUIMainBackpackWindow>();
    public GUIMainProfileWindow? ProfileWindow => GetPage<GUIMainProfileWindow>();
    public GUIMainBattlePassWindow? BattlepassWindow => GetPage<GUIMainBattlePassWindow>();

    public T? GetPage<T>()
        where T : GUIMainAbstractWindow => (T?)m_pages.GetValueOrDefault(typeof(T));

    /// <summary>There is one page of a class.</summary>
    public void AddPage(GUIMainAbstractWindow page) => m_pages.Add(page.GetType(), page);

    public void SetMainView(GUIMainWindow mainWindow) => MainWindow = mainWindow;

    public void AddTab(GUIMainWindowTab tab)
    {
        if (!guiMainWindowTabs.Contains(tab))
            guiMainWindowTabs.Add(tab);
    }

    /// <summary>Null for a page that isn't open to players.</summary>
    public GUIMainWindowTab? GetMainWindowTab(GUIWindowType type) => guiMainWindowTabs.Find(tab => tab.WindowType == type);

    public GUIMainWindowTab? GetMainWindowTabById(int type) => GetMainWindowTab((GUIWindowType)type);

    public SceneObject? GetPanelByWindowType(GUIWindowType type) => GetMainWindowTab(type).IsAlive(out var tab) ? tab.Panel : null;

    public void CreateWindow(GUIWindowType type, Action? onCreated)
    {
        if (GetMainWindowTab(type).IsAlive(out var tab))
            tab.CreatePanel(onCreated, true);
    }

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        LoomTools.AddChild(GUIRoot, m_mainWindowPrefab);
        LoomTools.AddChild(GUIRoot, m_trevikPanelPrefab);
        LoomTools.AddChild(GUIRoot, m_developmentLabelPrefab);
    }
}

public static class MainUIEventHelper
{
    public static GUIInfoFeedReconstructor InfoFeed => ClientMainContext.Screen.GUIDispatcher.MainWindow.InfoFeed;
}
