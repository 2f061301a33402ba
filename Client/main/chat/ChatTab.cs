namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A tab of one of the two chat windows. Only the open one hears of its channel.</summary>
public abstract class ChatTab : SceneComponent
{
    [FromTemplate(Optional = true)] private GUIMainNewChatUnreadIndicator? m_unreadIndicator;
    private UIToggle m_toggle = null!;

    public abstract bool IsOpen { get; }

    protected MessageListeners Messages { get; } = new();

    /// <summary>What the badge counts.</summary>
    protected virtual int Unread => 0;

    /// <summary>Something new that isn't counted.</summary>
    protected virtual bool HasUnread => false;

    public virtual void OnActivated() => m_toggle.Value = true;

    public virtual void OnDeactivated() => Messages.Clear();

    /// <summary>An answer may come when another tab is open.</summary>
    public Action<T> WhileOpen<T>(Action<T> action) => value =>
    {
        if (IsOpen)
            action(value);
    };

    protected override void OnCreated()
    {
        m_toggle = GetComponent<UIToggle>()!;
        m_toggle.Changed = () =>
        {
            if (m_toggle.Value)
                OnClick();
        };
        if (ClientMainContext.IsWarm)
            return;
        UpdateRed();
        MainUI.Screen.Chats.Changed += UpdateRed;
    }

    protected override void OnDestroyed()
    {
        Messages.Clear();
        if (!ClientMainContext.IsWarm)
            MainUI.Screen.Chats.Changed -= UpdateRed;
    }

    protected void UpdateRed()
    {
        if (m_unreadIndicator != null)
            m_unreadIndicator.SetCount(Unread, HasUnread);
    }

    protected abstract void OnClick();
}
