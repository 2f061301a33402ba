/*
 * Shows the posts of the open tab as rows, each post id once. Show sets the tab and empties the
 * panel; the join page, single posts and older pages then all create rows through CreatePost,
 * after which RecolorPosts sorts and shades them. The last item is then the oldest, and its id is
 * what older posts are asked for with. States of players are both passed to the rows and
 * remembered, so that later rows start with the right mark. A row redraws itself from its post,
 * these states and the bans of its tab.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The posts of the active tab, oldest first, with older ones on demand.</summary>
public sealed class GUIMainNewChatPostsReconstructor : SceneComponent
{
    private const float DistanceForAutoScrolling = 200;

    /// <summary>
    /// Newest first, but only after RecolorPosts. CreatePost appends at the end, so until the sort
    /// the last item is the one just added.
    /// </summary>
    private readonly List<GUIMainNewChatPost> m_items = [];
    private readonly MessageListeners m_listeners = new();

    // What players are doing, for posts that come later.
    private readonly Dictionary<int, int> m_states = [];

    [FromTemplate] private SceneObject m_itemPrefab = null!, m_showMoreButton = null!, m_nothingYet = null!;
    [FromTemplate] private UITable m_table = null!;
    private GUIMainNewChatTab m_chatTab = null!;

    public void Show(GUIMainNewChatTab tab)
    {
        m_chatTab = tab;
        SceneObject.SetActive(true);
        Clear();
    }

    public void AddPost(ChatPost post, bool repositionToEnd)
    {
        // Measured before the row is added, since that changes the length of the table. A player
        // who has scrolled up to read is not pulled down by others' posts, but his own post always
        // takes him to the end.
        bool isFollowing = repositionToEnd || PostScroll.IsNearEnd(m_table, DistanceForAutoScrolling);
        if (!CreatePost(post))
            return;
        m_nothingYet.SetActive(false);
        RecolorPosts();
        if (isFollowing)
            PostScroll.SmoothReposition(m_table);
        else
            m_table.Reposition();
    }

    public void AddPostList(ChannelPage page)
    {
        foreach (var post in page.Posts)
            CreatePost(post);
        // Counts the rows and not the page, because a post may have arrived before the page did.
        m_nothingYet.SetActive(m_items.Count == 0);
        m_showMoreButton.SetActive(!page.IsFinished);
        RecolorPosts();
        PostScroll.InstantRepositionToTheEnd(m_table);
    }

    public void AddPostListToTop(ChannelPage page)
    {
        // The channel was opened anew while they were on their way.
        if (m_items.Count == 0)
            return;
        // Must be taken before the loop, which appends to the list. It is the row that stood on
        // top until now, and the scrolling is worked out from it.
        var oldest = m_items[^1];
        foreach (var post in page.Posts)
            CreatePost(post);
        m_showMoreButton.SetActive(!page.IsFinished);
        RecolorPosts();
        PostScroll.RepositionAfterMoreMessagesReceived(m_table, oldest.Transform);
    }

    /// <summary>Called by its button, which comes again with the answer unless there is nothing older.</summary>
    public void TryToGetMoreMessages()
    {
        // Hidden until the answer comes, so the same page can't be asked for twice meanwhile.
        m_showMoreButton.SetActive(false);
        if (m_items.Count > 0)
            (m_chatTab as ICanGetHistory)?.TryToGetMoreMessages(m_items[^1].Post.Id);
    }

    public void MakePostsIgnored(PublicProfile participant)
    {
        // Matches the sender only; posts that others addressed to him keep their text.
        foreach (var item in m_items.Where(item => item.Sender?.Id == participant.Id))
            item.RefillWithIgnore();
        // The replaced texts can differ in height, so the table is laid out again.
        PostScroll.InstantRepositionToTheEnd(m_table);
    }

    public void UpdateSenderPosts(int profileId)
    {
        foreach (var item in m_items.Where(item => item.Sender?.Id == profileId))
            item.UpdatePostText();
    }

    public void ChangeProfileState(PublicProfile profile, int state)
    {
        // Remembered even if he has no post here yet, for CreatePost to hand on.
        m_states[profile.Id] = state;
        foreach (var item in m_items)
            item.ChangeProfileState(profile, state);
    }

    protected override void OnCreated()
    {
        // Only a template for the copies, each of which CreatePost switches on.
        m_itemPrefab.SetActive(false);
        m_showMoreButton.SetActive(false);
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    private void Clear()
    {
        foreach (var item in m_items)
            SceneObject.Destroy(item.SceneObject);
        m_items.Clear();
        m_states.Clear();
        m_nothingYet.SetActive(false);
        m_showMoreButton.SetActive(false);
    }

    /// <summary>False when it is shown already.</summary>
    private bool CreatePost(ChatPost post)
    {
        // The same post can come twice, as a notification and in a page.
        if (m_items.Exists(item => item.Post.Id == post.Id))
            return false;
        // The name pads the id to nine hexadecimal digits, so that text order is id order: 255
        // gives "post_0000000ff" and 4096 "post_000001000". Unpadded, "1000" would sort before
        // "ff" only by chance of its first digit.
        var item = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!;
        // The table sorts by name.
        item.Name = $"post_{post.Id:x9}";
        item.SetActive(true);
        m_items.Add(item.GetComponent<GUIMainNewChatPost>()!);
        m_items[^1].Initiate(m_chatTab, post, m_states);
        return true;
    }

    private void RecolorPosts()
    {
        // The arguments are swapped to sort in descending order.
        m_items.Sort((one, other) => other.Post.Id.CompareTo(one.Post.Id));
        // Counted from the newest, so one new post flips the shade of every row. Of three rows 0
        // and 2 are shaded; when a fourth arrives the former 0 becomes 1 and loses its shade.
        foreach (var (index, item) in m_items.Index())
            item.MakeShaded(index % 2 == 0);
    }
}

/// <summary>One post: when, by whom, to whom, and its text. A press on a name opens the player's card, one on the post answers him.</summary>
public sealed class GUIMainNewChatPost : SceneComponent
{
    private const string SupportName = "95c665";

    [FromTemplate] private UILabel m_time = null!, m_senderName = null!, m_receiverName = null!;
    [FromTemplate] private GUILinkLabel m_labelText = null!;
    [FromTemplate] private UITable m_names = null!;
    [FromTemplate] private SceneObject m_background = null!, m_arrow = null!;
    [FromTemplate] private UISprite m_iconPremiumSender = null!, m_iconPremiumReceiver = null!;
    [FromTemplate] private GUIMainNewChatActionButton m_complaintButton = null!, m_buttonSenderInfo = null!, m_buttonReceiverInfo = null!;

    private GUIMainNewChatTab m_chatTab = null!;
    private int m_senderState, m_receiverState;

    public ChatPost Post { get; private set; } = null!;

    public PublicProfile? Sender => ChatRules.SenderOf(Post);

    private PublicProfile? Receiver => ChatRules.ReceiverOf(Post);

    /// <summary>
    /// Asked anew at each redraw, so after a change of the tab's set a call of UpdatePostText is
    /// enough.
    /// </summary>
    private bool IsBanned => Sender != null && m_chatTab is ICanComplaint tab && tab.IsProfileBanned(Sender);

    /// <param name="states">By the players' numbers; who isn't there is taken for absent.</param>
    public void Initiate(GUIMainNewChatTab tab, ChatPost post, Dictionary<int, int> states)
    {
        (m_chatTab, Post) = (tab, post);
        (m_senderState, m_receiverState) = (states.GetValueOrDefault(Sender?.Id ?? 0), states.GetValueOrDefault(Receiver?.Id ?? 0));
        UpdatePostText();
        // The cast runs only on a press, and the button is offered only if the tab is
        // ICanComplaint.
        Offer(m_complaintButton, tab is ICanComplaint && Sender != null && !ChatRules.IsOwn(Sender), () => ((ICanComplaint)tab).TryToComplaintPost(post));
        // The states are read at the time of the press, so the card gets the latest one.
        m_buttonSenderInfo.Show(() => ShowInfo(Sender, m_senderState));
        Offer(m_buttonReceiverInfo, Receiver != null, () => ShowInfo(Receiver, m_receiverState));
    }

    /// <summary>
    /// Rebuilds the whole row from the current values. The ban of the sender greys the receiver's
    /// name too, and the text loses its markup first, so no colour inside it can override the grey.
    /// </summary>
    public void UpdatePostText()
    {
        bool isBanned = IsBanned;
        string text = ChatRules.PrepareChatText(Post);
        m_time.Text = FormatDate(Post.Date);
        m_senderName.Text = isBanned ? ChatRules.Grey(MainUI.NameOf(Sender!)) : FormatSender();
        m_receiverName.Text = Receiver == null ? "" : isBanned ? ChatRules.Grey(MainUI.NameOf(Receiver)) : Format(Receiver, m_receiverState);
        m_labelText.SetText(isBanned ? ChatRules.Grey(TextMarkup.Strip(text)) : text);
        m_arrow.SetActive(Receiver != null);
        ShowPremium(m_iconPremiumSender, Sender, isBanned);
        ShowPremium(m_iconPremiumReceiver, Receiver, isBanned);
        m_names.Reposition();
    }

    public void ChangeProfileState(PublicProfile profile, int state)
    {
        // The panel passes each change to all rows, so those it doesn't concern stop before
        // redrawing.
        if (Sender?.Id != profile.Id && Receiver?.Id != profile.Id)
            return;
        m_senderState = Sender?.Id == profile.Id ? state : m_senderState;
        m_receiverState = Receiver?.Id == profile.Id ? state : m_receiverState;
        UpdatePostText();
    }

    public void RefillWithIgnore()
    {
        // Written into the post itself, so a later redraw for a state or a ban still shows this
        // text.
        Post.Text = Texts.Get(ChatRules.MutedPostText);
        UpdatePostText();
    }

    public void MakeShaded(bool isShaded) => m_background.SetActive(isShaded);

    /// <summary>Called by a press on the post.</summary>
    public void OnClick()
    {
        // Neither the player's own posts nor those without a sender can be answered.
        if (Sender is { } sender && !ChatRules.IsOwn(sender))
            (m_chatTab as ICanWriteAdressed)?.TryToAdress(sender);
    }

    private static string FormatDate(DateTime date)
    {
        // Both times are made local before comparing, so "today" is the player's own day, while
        // the present moment comes from the server's clock.
        var (local, now) = (Utils.SCToLocalTime(date), Utils.SCToLocalTime(Utils.ServerDateTimeNow));
        // The year is checked first, because the same day of another year has an equal DayOfYear
        // and would pass for today. A post of today shows seconds, one of another day this year
        // shows day and month instead.
        return local.ToString(local.Year != now.Year ? "dd.MM.yyyy H:mm" : local.DayOfYear != now.DayOfYear ? "dd.MM H:mm" : "H:mm:ss");
    }

    private static void Offer(GUIMainNewChatActionButton button, bool isOffered, Action action)
    {
        if (isOffered)
            button.Show(action);
        else
            button.Hide();
    }

    private static void ShowPremium(UISprite icon, PublicProfile? player, bool isBanned)
    {
        icon.SceneObject.SetActive(player is { ShowPremium: true });
        icon.Color = isBanned ? ChatRules.BannedTint : Color.White;
    }

    /// <summary>
    /// The player himself counts as online whatever state was passed.
    /// </summary>
    private static string Format(PublicProfile player, int state) =>
        $"{ProfileInfoHelper.MarkOf(player, ChatRules.IsOwn(player) ? ProfileChangeState.ONLINE : state)} {ChatRules.NameOf(player)}";

    /// <summary>
    /// A support post that isn't from support has no sender but is the player's own, so it bears
    /// his name. Whatever else lacks a sender gets the coloured system name.
    /// </summary>
    private string FormatSender() =>
        Sender != null ? Format(Sender, m_senderState)
        : Post is SupportChatPost { FromSupport: false } ? ChatRules.NameOf(MainUI.Player)
        : $"[{SupportName}]{Texts.Get(ChatRules.SystemNameText)}[-]";

    /// <summary>
    /// The sender's button is there even for a post without one; a press then only makes the sound.
    /// </summary>
    private void ShowInfo(PublicProfile? player, int state)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        if (player != null)
            (m_chatTab as ICanShowInfo)?.ShowPlayerInfoPanel(player, state);
    }
}
