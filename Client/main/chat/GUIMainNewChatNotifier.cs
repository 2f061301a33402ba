/*
 * Shows posts meant for the player as short clips, one at a time. The notifier listens while it is
 * enabled and queues what passes its checks; once a second ShowInTurn hands the next post to
 * GUIMainNewChatNotification, provided the clip before has ended. That component remembers the
 * post, so that GoToChat can open the matching tab. The unread indicator takes no part in this and
 * only draws the count it is given.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// GoToChat turns the names of Clan, Fraction and Language into page paths, so renaming one of
/// these changes where it leads.
/// </summary>
public enum ChatNotificationType { Common, Clan, Fraction, Language, Private }

public sealed record ChatNotification(PublicProfile Sender, string Text, ChatNotificationType FromChat);

/// <summary>Shows posts that are addressed to the player, one after another, while the chat's page is closed.</summary>
public sealed class GUIMainNewChatNotifier : SceneComponent
{
    [FromTemplate] private GUIMainNewChatNotification m_notification = null!;

    private readonly Queue<ChatNotification> m_notifications = new();
    private readonly MessageListeners m_listeners = new();

    private static GUIMainDispatcher Dispatcher => ClientMainContext.Screen.GUIDispatcher;

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        m_listeners.Add<CommonChatPostNotification>(message => OnPost(message.Post, ChatNotificationType.Common));
        m_listeners.Add<FractionChatPostNotification>(message => OnPost(message.Post, ChatNotificationType.Fraction));
        m_listeners.Add<LanguageChatPostNotification>(message => OnPost(message.Post, ChatNotificationType.Language));
        m_listeners.Add<ClanChatPostNotification>(message => OnPost(message.Post.Sender, message.Post.Receiver, message.Post.Text, ChatNotificationType.Clan));
        // Goes straight to Enqueue, without the check for the receiver that the other channels
        // need.
        m_listeners.Add<PrivateChatPostNotification>(message => Enqueue(message.Post.Sender, message.Post.Text, ChatNotificationType.Private));
        StartRoutine(ShowInTurn());
    }

    protected override void OnDisabled()
    {
        // OnEnabled adds the listeners again, so without this each post would be queued twice
        // after the next enabling.
        m_listeners.Clear();
        m_notifications.Clear();
    }

    private static bool IsChatShown => IsShown(Dispatcher.ChatWindow) || (Dispatcher.NewChatWindow.IsAlive(out var window) && window.IsActive);

    private static bool IsShown(GUIMainAbstractWindow? page) => page != null && page.IsActive;

    private void OnPost(CommonChatPost post, ChatNotificationType chat) => OnPost(post.Sender, post.Receiver, post.Text, chat);

    private void OnPost(PublicProfile? sender, PublicProfile? receiver, string text, ChatNotificationType chat)
    {
        // A post to nobody in particular has a null receiver; null equals no id, so it is dropped
        // here.
        if (receiver?.Id == ClientContext.ActiveProfile!.Profile.Id)
            Enqueue(sender, text, chat);
    }

    private void Enqueue(PublicProfile? sender, string text, ChatNotificationType chat)
    {
        // Posts that come while a chat or casino window is open are dropped, not put off until it
        // closes.
        if (sender != null && !IsChatShown && !IsShown(Dispatcher.CasinoWindow))
            m_notifications.Enqueue(new(sender, text, chat));
    }

    private IEnumerator ShowInTurn()
    {
        while (true)
        {
            yield return Yielders.ForSeconds1;
            // Opening a chat discards what waits and cuts off the running clip. The casino window
            // doesn't: posts queued before it opened are still shown.
            if (IsChatShown)
            {
                m_notifications.Clear();
                m_notification.Close();
            }
            // The order matters: TryDequeue runs only once the clip is over. The other way round,
            // it would take out a post that is then never shown.
            if (!m_notification.IsAnimationPlaying && m_notifications.TryDequeue(out var next))
                m_notification.Show(next);
        }
    }
}

/// <summary>One post, for as long as its clip runs.</summary>
public sealed class GUIMainNewChatNotification : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animationShow = null!;
    [FromTemplate] private SceneObject m_itemObject = null!;
    [FromTemplate] private UILabel m_senderName = null!;
    [FromTemplate] private UILabel m_messageText = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UISprite m_iconAdd = null!;

    private ChatNotification? m_currentNotification;

    public bool IsAnimationPlaying => m_animationShow.IsPlaying();

    public void Show(ChatNotification notification)
    {
        // Kept beyond the end of the clip, because GoToChat reads sender and channel from it.
        m_currentNotification = notification;
        m_senderName.Text = TextMarkup.Escape(notification.Sender.Name);
        m_messageText.Text = TextMarkup.Escape(notification.Text);
        (m_icon.SpriteName, m_iconAdd.SpriteName) = notification.FromChat switch
        {
            ChatNotificationType.Common => ("ico_general_chat", "ico_chat_language"),
            ChatNotificationType.Clan => ("ico_chat_clan", ""),
            ChatNotificationType.Fraction => ("ico_general_chat", ChatRules.FactionIcon),
            ChatNotificationType.Language => ("ico_general_chat", ""),
            _ => ("ico_personal_chat", ""),
        };
        m_itemObject.SetActive(true);
        m_animationShow.Play("show");
    }

    public void Close()
    {
        m_animationShow.Stop();
        m_itemObject.SetActive(false);
    }

    /// <summary>
    /// Needs an earlier Show. A private post from player 42 leads to "chat;private;42", a clan post
    /// to "chat;clan"; Common has a case of its own because its path says "general".
    /// </summary>
    public void GoToChat()
    {
        Close();
        var (sender, _, chat) = m_currentNotification!;
        GUIMainWindowHelper.SelectMainMenu(chat switch
        {
            ChatNotificationType.Common => "chat;general",
            ChatNotificationType.Private => "chat;private;" + sender.Id,
            _ => "chat;" + chat.ToString().ToLowerInvariant(),
        });
    }
}

/// <summary>The badge with a number on a tab.</summary>
public sealed class GUIMainNewChatUnreadIndicator : SceneComponent
{
    private const int LargestShown = 9;

    [FromTemplate] private UILabel m_labelNewMessages = null!;
    [FromTemplate] private UISprite m_spriteNewMessages = null!;

    /// <param name="forceDot">A small dot stays when there is nothing to count.</param>
    public void SetCount(int count, bool forceDot = false)
    {
        // 0 gives no text, 9 gives "9", and 10 or more give "9+".
        m_labelNewMessages.Text = count < 1 ? "" : count > LargestShown ? "9+" : count.ToString();
        m_spriteNewMessages.SceneObject.SetActive(count > 0 || forceDot);
        // The sprite serves as both dot and badge: scale 1 for the bare dot, 2 to hold a figure.
        m_spriteNewMessages.Transform.LocalScale = new Vector3(count > 0 ? 2 : 1);
    }
}
