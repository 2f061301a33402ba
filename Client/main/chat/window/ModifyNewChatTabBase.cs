namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A tab of the chat window. While it is open, its content is shown beside it.</summary>
public abstract class ModifyNewChatTabBase : ChatTab
{
    [FromTemplate] private ModifyNewChatWindowBase m_window = null!;

    public abstract ModifyNewChatTab GetTabType { get; }

    // A tab that has never been shown is asked, too.
    public GUIMainModifyNewChatWindow ChatWindow => field != null ? field : field = GetComponentInParent<GUIMainModifyNewChatWindow>(true)!;

    public override bool IsOpen => ChatWindow.CurrentTab == this;

    protected ModifyNewChatWindowBase GetSelfWindow => m_window;

    public override void OnActivated()
    {
        base.OnActivated();
        m_window.Show(this);
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        m_window.SetActive(false);
    }

    /// <summary>The small card of a player. What is known of him meanwhile follows.</summary>
    /// <param name="post">The one that can be reported from there.</param>
    public void ShowPlayerInfoPanel(PublicProfile profile, int state, ChatPost? post)
    {
        ChatWindow.PlayerInfoWindow.Show(this, profile, state, post);
        MainUI.Send(new CheckProfileStateRequest { Profile = profile });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_window.SetActive(false);
    }

    protected override void OnClick()
    {
        if (ChatWindow.IsActive)
            ChatWindow.ClickTab(this);
    }
}

/// <summary>The content of one tab.</summary>
public abstract class ModifyNewChatWindowBase : SceneComponent
{
    protected ModifyNewChatTabBase GetTab { get; private set; } = null!;

    protected GUIMainModifyNewChatWindow ChatWindow => GetTab.ChatWindow;

    public virtual void Show(ModifyNewChatTabBase tab)
    {
        GetTab = tab;
        SceneObject.SetActive(true);
    }
}
