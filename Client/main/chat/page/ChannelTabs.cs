/*
 * Drives the chat tabs that many players read: each joins a channel and passes what comes from it
 * to the panels of the window. Activation empties the panels, starts to listen and then joins; the
 * answer fills the panels and opens the line to write in. Tabs for strangers add a set of banned
 * players, which the panels query whenever they draw a name. The concrete tabs supply the channel,
 * the caption and, where a clan is needed, the text shown without one.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A channel that many read.</summary>
public abstract class GUIMainNewChatChannelTab(ChatChannel channel) : GUIMainNewChatTab, ICanWriteMessages, ICanWriteAdressed, ICanGetHistory, ICanShowInfo, ICanGoPrivate
{
    /// <summary>
    /// True from the join request on, not from its answer. OnDeactivated uses it to decide whether
    /// there is a channel to leave, StartAgain to see whether the tab still fits the player's clan.
    /// </summary>
    private bool m_isJoined;

    protected ChatChannel Channel => channel;

    /// <summary>The text for whoever can't read here without a clan; null when he can.</summary>
    protected virtual int? WhyClosed => null;

    public override void OnActivated()
    {
        base.OnActivated();
        // Comes before the check for a clan, so a tab that only shows the no-clan text also hears
        // when the player joins one.
        MainUI.Screen.Clans.Changed += StartAgain;
        if (WhyClosed is { } textId)
        {
            Window.ShowNoClan(textId);
            return;
        }
        // The panels are emptied before listening starts, so a post that arrives ahead of the join
        // answer stays. If the answer contains it again, the posts panel skips it by its id.
        Window.PostsReconstructor.Show(this);
        Window.PlayersReconstructor.Show(this);
        channel.Listen(Messages, post => Show(post, isOwn: false));
        channel.Join(this, WhileOpen<ChannelPage>(OnJoined));
        m_isJoined = true;
    }

    public override void OnDeactivated()
    {
        MainUI.Screen.Clans.Changed -= StartAgain;
        base.OnDeactivated();
        if (m_isJoined)
            channel.Leave();
        m_isJoined = false;
    }

    /// <summary>
    /// The player's own post is shown from the answer. onSent empties the line and drops the
    /// receiver, so both happen only once the post has come back.
    /// </summary>
    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => channel.Post(this, text, receiver, WhileOpen<ChatPost>(post =>
    {
        onSent();
        Show(post, isOwn: true);
    }));

    public void TryToAdress(PublicProfile participant) => Window.EnterPost.SetReceiver(participant);

    public void TryToGetMoreMessages(long lastMessageId) => channel.ReadOlder(this, lastMessageId, WhileOpen<ChannelPage>(page =>
    {
        Window.PostsReconstructor.AddPostListToTop(page);
        Window.PlayersReconstructor.TryToAddParticipantList(page.Posts);
    }));

    public void ShowPlayerInfoPanel(PublicProfile participant, int state)
    {
        Window.PlayersReconstructor.SetActive(false);
        Window.PlayerInfo.Show(this, participant);
    }

    public void ShowPlayersListPanel()
    {
        Window.PlayerInfo.SetActive(false);
        Window.PlayersReconstructor.SetActive(true);
    }

    public void GoToPrivateChat(PublicProfile participant) =>
        PrivateChat.Open(this, participant, WhileOpen<PublicProfile>(Window.TabsReconstructor.SelectPrivateTab));

    /// <summary>
    /// Members go in before the writers; whoever has a row already is skipped. The line to write in
    /// is reset and shown last, after the channel has answered.
    /// </summary>
    protected virtual void OnJoined(ChannelPage page)
    {
        Window.PostsReconstructor.AddPostList(page);
        Window.PlayersReconstructor.TryToAddParticipantList(page.Members);
        Window.PlayersReconstructor.TryToAddParticipantList(page.Posts);
        Window.EnterPost.Show(this);
    }

    /// <summary>
    /// The sender is added before his state is set, so that there is a row to mark. Having just
    /// written he counts as online. A post without a sender ends at the check.
    /// </summary>
    protected virtual void Show(ChatPost post, bool isOwn)
    {
        Window.PostsReconstructor.AddPost(post, isOwn);
        Window.PlayersReconstructor.TryToAddParticipantList([post]);
        if (ChatRules.SenderOf(post) is not { } sender)
            return;
        Window.PlayersReconstructor.ChangeProfileState(sender, ProfileChangeState.ONLINE);
        Window.PostsReconstructor.ChangeProfileState(sender, ProfileChangeState.ONLINE);
    }

    /// <summary>He may have joined a clan meanwhile, or been excluded.</summary>
    private void StartAgain()
    {
        // Starts again only when the state and the condition disagree. A joined tab whose player
        // lost his clan has true against false and is selected again; one that never needs a clan
        // has true against true and stays as it is.
        if (m_isJoined != (WhyClosed == null))
            Window.TabsReconstructor.SelectAgain(this);
    }
}

/// <summary>One in which strangers meet: they can be muted, reported and banned.</summary>
public abstract class GUIMainNewChatPublicTab(ChatChannel channel) : GUIMainNewChatChannelTab(channel), ICanMute, ICanComplaint
{
    /// <summary>
    /// The ids of players whose names and posts are drawn grey. Replaced on each join, then kept
    /// current by ban notifications and by new posts.
    /// </summary>
    private readonly HashSet<int> m_bannedProfiles = [];

    public override void OnActivated()
    {
        base.OnActivated();
        Messages.Add<ChatBanNotification>(_ => SetBanned(MainUI.Player.Id, true));
        Messages.Add<RoommateChatBanNotification>(ban => SetBanned(ban.Roommate.Id, true));
    }

    /// <summary>
    /// The card that was open belongs to the muted player, so the panel returns to the list after
    /// his row is removed.
    /// </summary>
    public void TryToMuteParticipant(PublicProfile participant) => Channel.Mute(this, participant, WhileOpen<PublicProfile>(muted =>
    {
        Window.PostsReconstructor.MakePostsIgnored(muted);
        Window.PlayersReconstructor.Remove(muted);
        ShowPlayersListPanel();
    }));

    public void TryToComplaintPost(ChatPost post) => Channel.Complain(post);

    public bool IsProfileBanned(PublicProfile profile) => m_bannedProfiles.Contains(profile.Id);

    protected override void OnJoined(ChannelPage page)
    {
        // Must be done before the base method, which draws rows and posts that already ask
        // IsProfileBanned. The tab can be joined more than once, so old entries are cleared first.
        m_bannedProfiles.Clear();
        m_bannedProfiles.UnionWith(page.Banned ?? []);
        base.OnJoined(page);
    }

    /// <summary>Whoever can write is no longer banned.</summary>
    protected override void Show(ChatPost post, bool isOwn)
    {
        // Lifts the ban before the post is drawn, otherwise the new post would appear grey.
        if (ChatRules.SenderOf(post) is { } sender)
            SetBanned(sender.Id, false);
        base.Show(post, isOwn);
    }

    private void SetBanned(int profileId, bool isBanned)
    {
        // Add and Remove return false when nothing changed, and then nothing is redrawn. A post by
        // somebody who wasn't banned gives Remove false and ends here, which is the usual case for
        // every post.
        if (isBanned ? !m_bannedProfiles.Add(profileId) : !m_bannedProfiles.Remove(profileId))
            return;
        Window.PostsReconstructor.UpdateSenderPosts(profileId);
        Window.PlayersReconstructor.UpdateProfileName(profileId);
    }
}

public sealed class GUIMainNewChatGeneralTab() : GUIMainNewChatPublicTab(new GeneralChannel())
{
    protected override string Caption => FixedTexts.Get("世界频道");
}

/// <summary>Only members of a clan speak for their faction.</summary>
public sealed class GUIMainNewChatFractionTab() : GUIMainNewChatPublicTab(new FactionChannel())
{
    private const int CaptionText = 67, NoClanText = 45020;

    [FromTemplate] private UISprite m_flag = null!;

    protected override string Caption => Texts.Get(CaptionText);

    /// <summary>
    /// Worked out anew at each read, so StartAgain compares with the clan of the moment.
    /// </summary>
    protected override int? WhyClosed => MainUI.Player.Clan == null ? NoClanText : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_flag.SpriteName = ChatRules.FactionIcon;
    }
}

/// <summary>Those who have chosen the same language for their chat. Where there is only one to choose, the tab has no place.</summary>
public sealed class GUIMainNewChatNationalTab() : GUIMainNewChatPublicTab(new LanguageChannel())
{
    private const int CaptionText = 61;

    [FromTemplate] private UILabel m_language = null!;

    protected override string Caption => Texts.Get(CaptionText);

    /// <summary>Called by the button beside the language.</summary>
    public void ChooseLanguage() => MainUI.Screen.ChatSelectLanguage.Show(_ =>
    {
        // The label changes even when another tab is open. Only an open tab has to be selected
        // again; a closed one joins anew when it is next activated.
        UpdateLanguage();
        if (IsOpen)
            Window.TabsReconstructor.SelectAgain(this);
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        // The pattern also fails for null, so the tab is hidden as well while there is no list of
        // languages.
        SceneObject.SetActive(ClientMainContext.ChatLanguages is { Count: > 1 });
    }

    protected override void OnEnabled() => UpdateLanguage();

    private void UpdateLanguage()
    {
        // If no language matches, the label keeps its former text. The name is escaped because the
        // label reads markup.
        if (ClientMainContext.ChatLanguages?.Find(language => language.Chat == MainUI.Player.Language) is { } chosen)
            m_language.Text = TextMarkup.Escape(chosen.Name);
    }
}

/// <summary>
/// Derives from the plain channel tab, so it is neither ICanMute nor ICanComplaint. The panels test
/// for these, and therefore offer no muting or complaint here and show nobody as banned.
/// </summary>
public sealed class GUIMainNewChatClanTab() : GUIMainNewChatChannelTab(new ClanChannel())
{
    private const int CaptionText = 62, NoClanText = 45021;

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => ClientContext.ChatData!.UnreadClanPostsAmount;

    protected override int? WhyClosed => MainUI.Player.Clan == null ? NoClanText : null;
}
