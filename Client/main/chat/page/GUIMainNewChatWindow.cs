namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The menu's chat page: a strip of channels, the posts of the chosen one, and beside them who is there.</summary>
public sealed class GUIMainNewChatWindow : GUIMainAbstractWindow, ILinkTarget
{
    [field: FromTemplate] public GUIMainNewChatPartitionTabsReconstructor TabsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPostsReconstructor PostsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPlayersReconstructor PlayersReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPrivateReconstructor PrivateReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPlayerInfo PlayerInfo { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatSupportInfoPanel SupportInfoPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatRulesInfo RulesInfoPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatNewsPanel NewsPanel { get; private set; } = null!;

    [FromTemplate] private UILabel m_privateEmptyLabel = null!, m_noClanLabel = null!;
    [FromTemplate] private GUIMainNewChatEnterPostPanel m_enterPostPanel = null!;
    [FromTemplate] private GUIMainNewChatMobileEnterPost m_mobileEnterPost = null!;

    public GUIMainNewChatEnterPost EnterPost => ClientConfiguration.UsesScreenKeyboard ? m_mobileEnterPost : m_enterPostPanel;

    public bool IsClanTabActive => IsActive && TabsReconstructor.ActiveTab is GUIMainNewChatClanTab;

    /// <summary>Opens the private room with that player: here when the page is open, else over whatever is there.</summary>
    public static void Talk(PublicProfile partner)
    {
        if (Dispatcher.ChatWindow.IsAlive(out var page) && page.IsActive)
            page.GoToPrivateRoomFromOutsideOfChatTab(partner.Id);
        else
            Dispatcher.NewChatWindow!.GoPrivateChat(partner);
    }

    /// <summary>What the tabs share. Each shows what it needs.</summary>
    public void HideGUI()
    {
        foreach (var panel in (SceneComponent[])[PostsReconstructor, PlayersReconstructor, PrivateReconstructor, m_enterPostPanel, m_mobileEnterPost, PlayerInfo, SupportInfoPanel, RulesInfoPanel, NewsPanel, m_privateEmptyLabel, m_noClanLabel])
            panel.SetActive(false);
    }

    /// <summary>Leads to where others are.</summary>
    public void ShowNobody(int textId) => Show(m_privateEmptyLabel, textId);

    /// <summary>Leads to the clans.</summary>
    public void ShowNoClan(int textId) => Show(m_noClanLabel, textId);

    /// <summary>The server knows one private room for each player, so only one of the two windows may be open.</summary>
    public override void OnActivated()
    {
        base.OnActivated();
        if (Dispatcher.NewChatWindow.IsAlive(out var window) && window.IsActive)
            window.Hide();
        TabsReconstructor.SelectLastTab();
    }

    public void FollowLink(string[] selectors)
    {
        GUIMainNewChatTab? tab = selectors[0] switch
        {
            "general" => TabsReconstructor.GeneralTab,
            "clan" => TabsReconstructor.ClanTab,
            "fraction" => TabsReconstructor.FractionTab,
            "private" => TabsReconstructor.PrivateTab,
            _ => null,
        };
        if (tab == null)
        {
            SCDebug.Error("Wrong chat selector: " + selectors[0], "Wrong chat selector");
            return;
        }
        GoTo(tab);
        if (selectors is ["private", var id] && int.TryParse(id, out int partnerId))
            GoToPrivateRoomFromOutsideOfChatTab(partnerId);
    }

    /// <summary>Opens the room with that player, and makes it if need be.</summary>
    public void GoToPrivateRoomFromOutsideOfChatTab(int partnerId) => PrivateChat.Open(MainUI.Screen, new PublicProfile(partnerId), partner =>
    {
        TabsReconstructor.PrivateTab.Chat.SelectNext(partner);
        GoTo(TabsReconstructor.PrivateTab);
    });

    protected override void OnCreated()
    {
        HideGUI();
        if (ClientMainContext.NetworkConnector != null)
            ClientMainContext.NetworkConnector.OnApplicationEvent += OnApplicationEvent;
    }

    /// <summary>On the way into a battle the server is told nothing any more.</summary>
    protected override void OnDisabled()
    {
        if (!ClientMainContext.IsWarm && !MainUI.Map.MatchedToBattle)
            TabsReconstructor.DeselectTab();
    }

    protected override void OnDestroyed()
    {
        if (ClientMainContext.NetworkConnector != null)
            ClientMainContext.NetworkConnector.OnApplicationEvent -= OnApplicationEvent;
    }

    private static void Show(UILabel label, int textId)
    {
        label.Text = Texts.Get(textId);
        label.SetActive(true);
    }

    /// <summary>While the page is on its way in, it opens on that tab by itself.</summary>
    private void GoTo(GUIMainNewChatTab tab)
    {
        TabsReconstructor.LastTab = tab;
        if (TabsReconstructor.ActiveTab != null)
            TabsReconstructor.Select(tab);
    }

    /// <summary>Much may have been written during the pause.</summary>
    private void OnApplicationEvent(ApplicationEvent applicationEvent)
    {
        if (applicationEvent != ApplicationEvent.Resume || !IsActiveAndEnabled)
            return;
        TabsReconstructor.DeselectTab();
        TabsReconstructor.SelectLastTab();
    }
}
