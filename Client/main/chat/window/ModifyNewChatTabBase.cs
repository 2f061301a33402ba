namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A tab of the chat window with its content. Only one is open, and only then hears of its channel.</summary>
public abstract class ModifyNewChatTabBase : SceneComponent
{
    [FromTemplate] private SceneObject m_window = null!;
    [FromTemplate(Optional = true)] private GUIMainNewChatUnreadIndicator? m_indicatorUnread;
    private UIToggle m_toggle = null!;
    private Action? m_countUnread;

    public abstract ModifyNewChatTab GetTabType { get; }

    // A tab that has never been shown is asked, too.
    public GUIMainModifyNewChatWindow ChatWindow => field != null ? field : field = GetComponentInParent<GUIMainModifyNewChatWindow>(true)!;

    protected MessageListeners Messages { get; } = new();

    protected bool IsOpen => ChatWindow.CurrentTab == this;

    public virtual void OnActivated()
    {
        m_toggle.Value = true;
        m_window.SetActive(true);
    }

    public virtual void OnDeactivated()
    {
        Messages.Clear();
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
        m_toggle = GetComponent<UIToggle>()!;
        m_toggle.Changed = () =>
        {
            if (m_toggle.Value && ChatWindow.IsActive)
                ChatWindow.ClickTab(this);
        };
        m_window.SetActive(false);
        SetUnread(0);
    }

    protected override void OnDestroyed()
    {
        Messages.Clear();
        if (m_countUnread != null)
            MainUI.Screen.Chats.Changed -= m_countUnread;
    }

    /// <summary>Keeps the badge up to date, whether the tab is open or not.</summary>
    protected void CountUnread(Func<int> count)
    {
        if (ClientMainContext.IsWarm)
            return;
        m_countUnread = () => SetUnread(count());
        m_countUnread();
        MainUI.Screen.Chats.Changed += m_countUnread;
    }

    /// <param name="hasDot">Something new that isn't counted.</param>
    protected void SetUnread(int count, bool hasDot = false)
    {
        if (m_indicatorUnread != null)
            m_indicatorUnread.SetCount(count, hasDot);
    }

    /// <summary>An answer may come when another tab is open.</summary>
    protected Action<T> WhileOpen<T>(Action<T> action) => value =>
    {
        if (IsOpen)
            action(value);
    };
}
