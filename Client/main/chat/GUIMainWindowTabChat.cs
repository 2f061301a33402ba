/*
 * Keeps the badge on the chat's menu tab current. While enabled, WatchUnread runs every second: it
 * redraws the badge from the shared chat data and, at longer intervals, sends the server the last
 * clan post read. The answer comes to OnClanPostsCounted, which notes the count in the screen's
 * chats and redraws at once.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Shows how much is unread and the newest private message, and the chat's rules at the first click.</summary>
public sealed class GUIMainWindowTabChat() : GUIMainWindowTab(GUIWindowType.Chat)
{
    private const int RulesText = 819;
    private const int ClanPollSeconds = 10;

    [FromTemplate] private UILabel m_newest = null!;

    private int m_clanChatUnreadUpdateTimer;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;
    private static ClientChatData Chat => ClientContext.ChatData!;
    private static bool IsClanTabActive =>
        (Dispatcher.ChatWindow.IsAlive(out var page) && page.IsClanTabActive)
        || (Dispatcher.NewChatWindow.IsAlive(out var window) && window.CurrentTab is ModifyNewChatTabClan);

    protected override void SetUp()
    {
        m_newest.Text = "";
        Messages.Add<ClanChatUnreadPostsAmountAnswer>(OnClanPostsCounted);
        Messages.Add<PrivateChatPostNotification>(message => m_newest.Text = TextMarkup.Escape(message.Post.Text));
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(Yielders.EverySecond(WatchUnread));
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        m_newest.Text = "";
        // Stored as soon as the rules are shown, so they don't come up at later clicks.
        if (Preferences.Has(Keys.AcceptedChatRules))
            return;
        MainUI.Warn(Texts.Get(RulesText));
        Preferences.SetInt(Keys.AcceptedChatRules, 1);
        Preferences.Save();
    }

    /// <summary>The preference holds "clan:post"; that of another clan counts for nothing.</summary>
    private static int GetLastReadPost(PublicClan clan) =>
        Preferences.GetString(Keys.LastClanMessageRead).Split(':') is [var clanId, var postId] && clanId == clan.Id.ToString() && int.TryParse(postId, out var post) ? post : 0;

    private void WatchUnread()
    {
        UpdateClanChatUnread();
        VisualizeUnreadMessages();
    }

    private void UpdateClanChatUnread()
    {
        // The tenth call sends. The count stands still without a clan, but goes on while the clan
        // tab is open; after ten seconds or more there, the first call after leaving it asks at
        // once.
        if (MainUI.Player.Clan is not { } clan || ++m_clanChatUnreadUpdateTimer < ClanPollSeconds || IsClanTabActive)
            return;
        MainUI.Send(new ClanChatUnreadPostsAmountRequest { LastClanPostId = GetLastReadPost(clan) });
        m_clanChatUnreadUpdateTimer = 0;
    }

    private void OnClanPostsCounted(ClanChatUnreadPostsAmountAnswer answer)
    {
        // The clan tab may have been opened since the request went out; its posts are then before
        // the reader, so the count is taken as 0.
        MainUI.Screen.Chats.NoteClanPosts(IsClanTabActive ? 0 : answer.UnreadClanPostsAmount);
        VisualizeUnreadMessages();
    }

    /// <summary>All private chats together count as one.</summary>
    private void VisualizeUnreadMessages() => SetBadge(Math.Sign(Chat.UnreadParticipantsCount) + Math.Max(Chat.UnreadClanPostsAmount, 0));
}
