namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The strip at the left. One tab is active while the page is shown; the last one opens again with the page.</summary>
public sealed class GUIMainNewChatPartitionTabsReconstructor : SceneComponent
{
    [field: FromTemplate] public GUIMainNewChatGeneralTab GeneralTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatFractionTab FractionTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatClanTab ClanTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPrivateTab PrivateTab { get; private set; } = null!;

    public GUIMainNewChatTab? ActiveTab { get; private set; }

    public GUIMainNewChatTab? LastTab { get; set; }

    public void Select(GUIMainNewChatTab tab)
    {
        if (tab == ActiveTab)
            return;
        DeselectTab();
        ActiveTab = LastTab = tab;
        tab.OnActivate();
    }

    public void SelectLastTab() => Select(LastTab != null ? LastTab : GeneralTab);

    public void DeselectTab()
    {
        if (ActiveTab == null)
            return;
        var tab = ActiveTab;
        ActiveTab = null;
        tab.OnDeactivate();
    }

    /// <summary>Opens the clan's channel anew, after the player has joined or left a clan.</summary>
    public void SelectClanTab()
    {
        DeselectTab();
        Select(ClanTab);
    }
}

/// <summary>A channel in the strip. It fills the panels that the page lends to whoever is active.</summary>
public abstract class GUIMainNewChatTab : SceneComponent, ILocalizable
{
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate(Optional = true)] private GUIMainNewChatUnreadIndicator? m_unreadIndicator;
    private UIToggle m_uiToggle = null!;

    protected MessageListeners Messages { get; } = new();

    protected GUIMainNewChatWindow Window { get; private set; } = null!;

    protected abstract string Caption { get; }

    /// <summary>What the badge counts.</summary>
    protected virtual int Unread => 0;

    private bool IsChosen => Window.TabsReconstructor.ActiveTab == this;

    public virtual void OnActivate()
    {
        m_uiToggle.Value = true;
        Window.HideGUI();
    }

    public virtual void OnDeactivate()
    {
        Messages.Clear();
        Window.HideGUI();
    }

    public void OnLocalizationChange() => m_labelCaption.Text = Caption;

    protected override void OnCreated()
    {
        Window = GetComponentInParent<GUIMainNewChatWindow>(true)!;
        m_uiToggle = GetComponent<UIToggle>()!;
        m_uiToggle.Changed = () =>
        {
            if (m_uiToggle.Value && Window.IsActive)
                Window.TabsReconstructor.Select(this);
        };
        OnLocalizationChange();
        if (ClientMainContext.IsWarm)
            return;
        ShowUnread();
        MainUI.Screen.Chats.Changed += ShowUnread;
    }

    protected override void OnDestroyed()
    {
        Messages.Clear();
        if (!ClientMainContext.IsWarm)
            MainUI.Screen.Chats.Changed -= ShowUnread;
    }

    protected void ShowUnread()
    {
        if (m_unreadIndicator != null)
            m_unreadIndicator.SetCount(Unread);
    }

    /// <summary>An answer may come when another tab has the panels.</summary>
    protected Action<T> WhileChosen<T>(Action<T> action) => value =>
    {
        if (IsChosen)
            action(value);
    };
}
