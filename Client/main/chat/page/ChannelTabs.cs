namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A channel that many read.</summary>
public abstract class GUIMainNewChatChannelTab(ChatChannel channel) : GUIMainNewChatTab, ICanWriteMessages, ICanWriteAdressed, ICanGetHistory, ICanShowInfo, ICanGoPrivate
{
    private bool m_isJoined;

    protected ChatChannel Channel => channel;

    /// <summary>The text for whoever can't read here; null when he can.</summary>
    protected virtual int? WhyClosed => null;

    public override void OnActivate()
    {
        base.OnActivate();
        if (WhyClosed is { } textId)
        {
            Window.ShowEmpty(textId);
            return;
        }
        Window.PostsReconstructor.Show(this);
        Window.PlayersReconstructor.Show(this);
        channel.Listen(Messages, OnPost);
        channel.Join(this, WhileChosen<ChannelPage>(OnJoined));
        m_isJoined = true;
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        if (m_isJoined)
            channel.Leave();
        m_isJoined = false;
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => channel.Post(this, text, receiver, WhileChosen<ChatPost>(post =>
    {
        onSent();
        Show(post, isOwn: true);
    }));

    public void TryToAdress(PublicProfile participant) => Window.EnterPostPanel.SetReceiver(participant);

    public void TryToGetMoreMessages(long lastMessageId) => channel.ReadOlder(this, lastMessageId, WhileChosen<ChannelPage>(page =>
    {
        Window.PostsReconstructor.AddPostListToTop(page);
        Window.PlayersReconstructor.AddWriters(page.Posts);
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

    public void GoToPrivateChat(PublicProfile participant) => PrivateChat.Open(this, participant, WhileChosen<PublicProfile>(partner =>
    {
        Window.TabsReconstructor.PrivateTab.SelectNext(partner);
        Window.TabsReconstructor.Select(Window.TabsReconstructor.PrivateTab);
    }));

    protected virtual void OnJoined(ChannelPage page)
    {
        Window.PostsReconstructor.AddPostList(page);
        Window.PlayersReconstructor.Add(page.Members);
        Window.PlayersReconstructor.AddWriters(page.Posts);
        Window.EnterPostPanel.Show(this);
    }

    protected virtual void OnPost(ChatPost post) => Show(post, isOwn: false);

    private void Show(ChatPost post, bool isOwn)
    {
        Window.PostsReconstructor.AddPost(post, isOwn);
        Window.PlayersReconstructor.AddWriters([post]);
        if (ChatRules.SenderOf(post) is not { } sender)
            return;
        Window.PlayersReconstructor.ChangeProfileState(sender, ProfileChangeState.ONLINE);
        Window.PostsReconstructor.ChangeProfileState(sender, ProfileChangeState.ONLINE);
    }
}

/// <summary>One in which strangers meet: they can be muted, reported and banned.</summary>
public abstract class GUIMainNewChatPublicTab(ChatChannel channel) : GUIMainNewChatChannelTab(channel), ICanMute, ICanComplaint
{
    private readonly HashSet<int> m_bannedProfiles = [];

    public override void OnActivate()
    {
        base.OnActivate();
        Messages.Add<ChatBanNotification>(_ => SetBanned(MainUI.Player.Id, true));
        Messages.Add<RoommateChatBanNotification>(ban => SetBanned(ban.Roommate.Id, true));
    }

    public void TryToMuteParticipant(PublicProfile participant) => Channel.Mute(this, participant, WhileChosen<PublicProfile>(muted =>
    {
        Window.PostsReconstructor.MakePostsIgnored(muted);
        Window.PlayersReconstructor.Remove(muted);
        ShowPlayersListPanel();
    }));

    public void TryToComplaintPost(ChatPost post) => Channel.Complain(post);

    public bool IsProfileBanned(PublicProfile profile) => m_bannedProfiles.Contains(profile.Id);

    protected override void OnJoined(ChannelPage page)
    {
        m_bannedProfiles.Clear();
        m_bannedProfiles.UnionWith(page.Banned ?? []);
        base.OnJoined(page);
    }

    /// <summary>Whoever can write is no longer banned.</summary>
    protected override void OnPost(ChatPost post)
    {
        if (ChatRules.SenderOf(post) is { } sender && m_bannedProfiles.Contains(sender.Id))
            SetBanned(sender.Id, false);
        base.OnPost(post);
    }

    private void SetBanned(int profileId, bool isBanned)
    {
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

    protected override string Caption => Texts.Get(CaptionText);

    protected override int? WhyClosed => MainUI.Player.Clan == null ? NoClanText : null;
}

/// <summary>Stands in no strip as long as there is a single language to chat in.</summary>
public sealed class GUIMainNewChatNationalTab() : GUIMainNewChatPublicTab(new LanguageChannel())
{
    private const int CaptionText = 61;

    protected override string Caption => Texts.Get(CaptionText);
}

public sealed class GUIMainNewChatClanTab() : GUIMainNewChatChannelTab(new ClanChannel())
{
    private const int CaptionText = 62, NoClanText = 45021;

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => ClientContext.ChatData!.UnreadClanPostsAmount;

    protected override int? WhyClosed => MainUI.Player.Clan == null ? NoClanText : null;

    public override void OnActivate()
    {
        base.OnActivate();
        MainUI.Screen.Clans.Changed += StartAgain;
    }

    public override void OnDeactivate()
    {
        MainUI.Screen.Clans.Changed -= StartAgain;
        base.OnDeactivate();
    }

    /// <summary>He may have joined a clan meanwhile, or been excluded.</summary>
    private void StartAgain()
    {
        if (Window.PostsReconstructor.SceneObject.ActiveSelf == (MainUI.Player.Clan == null))
            Window.TabsReconstructor.SelectClanTab();
    }
}
