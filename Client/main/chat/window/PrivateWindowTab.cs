/*
 * Shows the private talks, with the partners at the left and the chosen one's posts at the right.
 * The tab owns a PrivateChat, tells it when it opens and closes, and passes on what is to be sent.
 * PrivateChat drives the window in turn through IPrivateChatView: ShowNobody without a partner,
 * otherwise ShowRoom and then ShowPosts. Each step first clears or fills the parts shared with the
 * other tabs, so their order matters.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

public sealed class ModifyNewChatTabPrivateChat : ModifyNewChatTabBase, ICanWriteMessages
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.PrivateChat;

    /// <summary>
    /// Made at the first use, which may come before the tab was ever opened: a partner can be
    /// chosen from outside first. The tab's window has to be a ModifyNewChatPrivateWindow, or the
    /// cast fails.
    /// </summary>
    public PrivateChat Chat => field ??= new(this, (ModifyNewChatPrivateWindow)GetSelfWindow);

    /// <summary>
    /// Counts partners with something new, not posts: five posts from one partner count as 1.
    /// </summary>
    protected override int Unread => ClientContext.ChatData!.UnreadParticipantsCount;

    public override void OnActivated()
    {
        base.OnActivated();
        // The base call comes first, because it gives the window its tab. Without that the window
        // could not reach the chat window when PrivateChat calls it.
        Chat.OpenTab(Messages);
    }

    public override void OnDeactivated()
    {
        // The talk is ended while its window is still shown; the base call hides it.
        Chat.CloseTab();
        base.OnDeactivated();
    }

    /// <summary>
    /// The receiver is not used; the post goes to the partner chosen in Chat.
    /// </summary>
    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => Chat.TryToSendMessage(text, onSent);
}

/// <summary>All partners at the left, the posts of the chosen one beside them.</summary>
public sealed class ModifyNewChatPrivateWindow : ModifyNewChatWindowBase, IPrivateChatView
{
    private const int NobodyText = 836;
    private const string ChooseSomebodyText = "选位玩家,一起探讨高明的战术吧!";

    [FromTemplate] private ModifyNewChatPFLeftWindow m_leftWindow = null!;
    [FromTemplate] private ModifyNewChatCommonWindow m_rightWindow = null!;

    public void ShowNobody()
    {
        // Has to come first, as it hides the very labels that the next two lines show.
        SetShown(false);
        ChatWindow.ShowNobody(NobodyText);
        ChatWindow.ShowBottom(FixedTexts.Get(ChooseSomebodyText));
    }

    public void ShowRoom()
    {
        SetShown(true);
        // Empties the list for the new partner. The writing line, hidden by SetShown, returns only
        // with ShowPosts.
        m_rightWindow.Show(GetTab);
    }

    public void ShowPosts(ChannelPage page)
    {
        m_rightWindow.AddPostList(page.Posts);
        ChatWindow.EnterPostWindow.Show(GetTab);
    }

    public void AddPost(ChatPost post, bool isOwn)
    {
        // One's own post is shown at once and scrolls to the end. A partner's may wait behind the
        // button while the player reads further up.
        if (isOwn)
            m_rightWindow.AddPostList([post]);
        else
            m_rightWindow.AddPost(post);
    }

    public void RefreshRooms(PrivateChat chat) => m_leftWindow.Refresh(chat);

    /// <summary>
    /// Opened from a partner and not from a post, so the card cannot offer a report.
    /// </summary>
    public void ShowPlayerInfoPanel(PublicProfile participant, int state) => GetTab.ShowPlayerInfoPanel(participant, state, null);

    public void ShowPlayersListPanel() => ChatWindow.PlayerInfoWindow.SetActive(false);

    /// <summary>
    /// Both halves appear and vanish together, and whatever the shared parts showed before is
    /// cleared either way.
    /// </summary>
    private void SetShown(bool isShown)
    {
        ChatWindow.HideAllWindows();
        m_leftWindow.SetActive(isShown);
        m_rightWindow.SetActive(isShown);
    }
}

/// <summary>The partners, and how many of them are there.</summary>
public sealed class ModifyNewChatPFLeftWindow : PrivateRoomList<CommonPlayerItem>
{
    private const string TalkingWithText = "与{0}聊天中", NobodyFoundText = "没有找到玩家";

    [FromTemplate] private UILabel m_talkTitle = null!, m_count_label = null!;
    [FromTemplate] private UITextField m_input = null!;

    public override void Refresh(PrivateChat chat)
    {
        // Brings the rows up to date first, since the count below is taken from them.
        base.Refresh(chat);
        m_talkTitle.Text = chat.Partner == null ? "" : FixedTexts.Format(TalkingWithText, MainUI.NameOf(chat.Partner));
        UpdateLineCount();
    }

    /// <summary>Called by the button of the search and the Enter key.</summary>
    public void Search()
    {
        string name = m_input.Value.Trim();
        // Emptied whatever the outcome, so a name that was not found has to be typed again.
        m_input.Value = "";
        GUIMainModifyNewChatWindow.Track(CustomEvent.panel_search_btn_click, nameof(ModifyNewChatTab.PrivateChat));
        if (name.Length == 0)
            return;
        // Compares whole names without regard to case: "ABC" finds "abc", but "ab" does not. A hit
        // acts like a press on that row.
        if (Rows.Find(row => string.Equals(row.Profile.Name, name, StringComparison.OrdinalIgnoreCase)).IsAlive(out var found))
            found.OnClick();
        else
            MainUI.Say(FixedTexts.Get(NobodyFoundText));
    }

    /// <summary>
    /// Written as those present out of all, such as 3/8. A partner in battle counts as present.
    /// </summary>
    protected override void UpdateLineCount() => m_count_label.Text = $"{Rows.Count(row => row.State != ProfileChangeState.OFFLINE)}/{Rows.Count}";
}

/// <summary>A partner, with a dot when he has written something new.</summary>
public sealed class CommonPlayerItem : PrivateRoomRow
{
    [FromTemplate] private PlayerIconItem m_player_item = null!;
    [FromTemplate] private UILabel m_nick_name = null!, m_state_label = null!;
    [FromTemplate] private SceneObject m_red = null!;

    /// <summary>
    /// Writes the state, despite its name; the partner's name is set in ShowPartner.
    /// </summary>
    public override void UpdateName() => m_state_label.Text = StateNames.Of(State);

    protected override void ShowPartner()
    {
        m_player_item.IniWithProfile(Profile);
        m_nick_name.Text = MainUI.NameOf(Profile);
    }

    /// <summary>
    /// Only tells that there is something new; the number is not shown.
    /// </summary>
    protected override void ShowUnread(int count) => m_red.SetActive(count > 0);
}

public static class StateNames
{
    /// <summary>
    /// A state other than ONLINE or BATTLE reads as offline.
    /// </summary>
    public static string Of(int state) => FixedTexts.Get(state switch
    {
        ProfileChangeState.ONLINE => "在线",
        ProfileChangeState.BATTLE => "战斗中",
        _ => "离线",
    });
}
