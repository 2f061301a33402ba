/*
 * Feeds a one-line ticker from a queue. Posts come from the channel's notifications, from the
 * answer to the join request and from the GetGenLastMsg event; Enqueue shortens each, and
 * ShowInTurn takes out one per second. The listeners live from OnCreated to OnDestroyed, while the
 * routine starts anew whenever the bar is enabled. OnCreated also builds the chat window and hands
 * it to the dispatcher, which a press relies on.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The chat bar of the home page: the newest posts of the general channel in one line, one after another. A press opens the chat over the page.</summary>
public sealed class GUIMainModifyNewChatTab : SceneComponent
{
    private const int EmptyText = 100016, MostWaiting = 50, LettersShown = 5;
    private const string InvitationText = "[战斗邀请]";

    private readonly Queue<string> m_queue = new();
    private readonly MessageListeners m_listeners = new();
    private bool m_hasAsked;

    [FromTemplate] private SceneObject m_windowPrefab = null!;
    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private GUIMainNewChatUnreadIndicator m_indicatorUnread = null!;

    private static bool HasUnread => Friends.Unread > 0 || NoticeUtils.SysNotices.Count > 0;

    private static GUIMainDispatcher Dispatcher => MainUI.Screen.GUIDispatcher;

    /// <summary>Called by a press.</summary>
    public void OnActivated()
    {
        MainTracking.Menu(CustomEvent.panel_chat_click, HasUnread ? MainTracking.Yes : MainTracking.No);
        Dispatcher.NewChatWindow!.OnActivated();
    }

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        var window = LoomTools.AddChildWithoutLayerChange(Dispatcher.GUIRoot, m_windowPrefab)!;
        Dispatcher.NewChatWindow = window.GetComponent<GUIMainModifyNewChatWindow>();
        window.SetActive(false);
        m_labelText.Text = Texts.Get(EmptyText);
        m_listeners.Add<CommonChatPostNotification>(message => Enqueue(message.Post));
        // Takes a single post, the first that has a sender. Without one, null goes to Enqueue,
        // which drops it.
        m_listeners.Add<CommonChatJoinAnswer>(answer => Enqueue(answer.Posts?.Find(post => post.Sender != null)));
        EventManager.AddListener(EventID.GetGenLastMsg, OnOwnPost);
        EventManager.AddListener(EventID.UpdateChatRedPoint, UpdateUnread);
        UpdateUnread(null);
    }

    protected override void OnDestroyed()
    {
        m_listeners.Clear();
        EventManager.SafeRemoveListener(EventID.GetGenLastMsg, OnOwnPost);
        EventManager.SafeRemoveListener(EventID.UpdateChatRedPoint, UpdateUnread);
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(ShowInTurn());
    }

    private void OnOwnPost(Dictionary<string, object?>? arguments) => Enqueue(arguments?[GeneralChannel.NewestPost] as ChatPost);

    private void Enqueue(ChatPost? post)
    {
        if (ChatRules.SenderOf(post) is not { } sender)
            return;
        // Checked before adding, so the queue holds 51 at most: with 51 waiting, the oldest makes
        // room for the new one.
        if (m_queue.Count > MostWaiting)
            m_queue.Dequeue();
        string text = RoomCall.Read(post!) == null ? ChatRules.TextOf(post!) : FixedTexts.Get(InvitationText);
        // Cut before escaping, so that the cut can't split an escaped mark. "attack now" becomes
        // "attac...", while five letters or fewer stay whole.
        m_queue.Enqueue($"{MainUI.NameOf(sender)}: {TextMarkup.Escape(text.Length > LettersShown ? text[..LettersShown] + "..." : text)}");
    }

    /// <summary>
    /// Notices never raise the number: no unread messages and three notices give a dot without a
    /// figure.
    /// </summary>
    private void UpdateUnread(Dictionary<string, object?>? arguments) => m_indicatorUnread.SetCount(Friends.Unread, NoticeUtils.SysNotices.Count > 0);

    private IEnumerator ShowInTurn()
    {
        while (!ClientMainContext.NetworkConnector.CanSendCommonamd)
            yield return Yielders.ForSeconds1;
        // Nothing waits for the answer, since whoever opens a page meanwhile has to wait for his own.
        if (!m_hasAsked)
            MainUI.Send(new CommonChatJoinRequest());
        m_hasAsked = true;
        while (true)
        {
            // With nothing waiting, the last post stays in the line.
            if (m_queue.TryDequeue(out string? next))
                m_labelText.Text = next;
            yield return Yielders.ForSeconds1;
        }
    }
}
