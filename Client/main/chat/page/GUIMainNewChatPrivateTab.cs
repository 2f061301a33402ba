/*
 * Ties a PrivateChat to the shared panels of the menu's chat page. The tab hands itself to the
 * chat, passes the player's actions on to it, and offers it the view methods that show, hide or
 * fill panels. Opening goes base class first and chat second; closing goes the other way round.
 * The two classes at the end draw the list of rooms beside the posts.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

public sealed class GUIMainNewChatPrivateTab : GUIMainNewChatTab, IPrivateChatView, ICanWriteMessages, ICanWriteAdressed, ICanGetHistory, ICanShowInfo, ICanIgnore
{
    private const int CaptionText = 63, NobodyText = 836;

    /// <summary>
    /// Made on first use and then kept, so a partner can be chosen through SelectNext before this
    /// tab has ever been opened.
    /// </summary>
    public PrivateChat Chat => field ??= new(this, this);

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => ClientContext.ChatData!.UnreadParticipantsCount;

    public override void OnActivated()
    {
        // The base call hides all shared panels, so it must come before OpenTab, or whatever the
        // chat shows at once would vanish again.
        base.OnActivated();
        Chat.OpenTab(Messages);
    }

    public override void OnDeactivated()
    {
        Chat.CloseTab();
        base.OnDeactivated();
    }

    /// <summary>
    /// The receiver is not passed on; the chat gets only the text and the callback.
    /// </summary>
    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => Chat.TryToSendMessage(text, onSent);

    public void TryToAdress(PublicProfile participant) => Window.EnterPost.BeginTyping();

    public void TryToGetMoreMessages(long lastMessageId) => Chat.TryToGetMoreMessages(lastMessageId, Window.PostsReconstructor.AddPostListToTop);

    public void TryToIgnoreParticipant(PublicProfile participant) => Chat.TryToIgnoreParticipant(participant);

    public void ShowNobody()
    {
        Window.HideGUI();
        Window.ShowNobody(NobodyText);
    }

    public void ShowRoom()
    {
        Window.HideGUI();
        Window.PostsReconstructor.Show(this);
        Window.PrivateReconstructor.SetActive(true);
    }

    /// <summary>
    /// ShowRoom has hidden the entry panel, and it comes back only here, once there is a page of
    /// posts to answer.
    /// </summary>
    public void ShowPosts(ChannelPage page)
    {
        Window.PostsReconstructor.AddPostList(page);
        Window.EnterPost.Show(this);
    }

    public void AddPost(ChatPost post, bool isOwn) => Window.PostsReconstructor.AddPost(post, isOwn);

    public void RefreshRooms(PrivateChat chat) => Window.PrivateReconstructor.Refresh(chat);

    /// <summary>
    /// The room list and the player's details take turns: this hides the one and shows the other,
    /// and ShowPlayersListPanel swaps them back.
    /// </summary>
    public void ShowPlayerInfoPanel(PublicProfile participant, int state)
    {
        Window.PrivateReconstructor.SetActive(false);
        Window.PlayerInfo.Show(this, participant);
    }

    public void ShowPlayersListPanel()
    {
        Window.PlayerInfo.SetActive(false);
        Window.PrivateReconstructor.SetActive(true);
    }
}

public sealed class GUIMainNewChatPrivateReconstructor : PrivateRoomList<GUIMainNewChatPrivateRoom>;

public sealed class GUIMainNewChatPrivateRoom : PrivateRoomRow
{
    [FromTemplate] private UILabel m_labelPlayerName = null!, m_labelLvl = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!;
    [FromTemplate] private GUIMainNewChatUnreadIndicator m_unreadIndicator = null!;

    public override void UpdateName() => m_labelPlayerName.Text = $"{ProfileInfoHelper.MarkOf(Profile, State)} {ChatRules.NameOf(Profile)}";

    protected override void ShowPartner()
    {
        m_spriteFlag.SpriteName = ClientContext.GetCountryFlag(Profile.Fraction);
        m_labelLvl.Text = Profile.Rank.Id.ToString();
    }

    protected override void ShowUnread(int count) => m_unreadIndicator.SetCount(count);
}
