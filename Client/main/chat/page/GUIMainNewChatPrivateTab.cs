namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The player's conversations with one partner each.</summary>
public sealed class GUIMainNewChatPrivateTab : GUIMainNewChatTab, ICanWriteMessages, ICanGetHistory, ICanShowInfo, ICanIgnore
{
    private const int CaptionText = 63, NobodyText = 836;

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => Data.UnreadParticipantsCount;

    private static ClientChatData Data => ClientContext.ChatData!;

    private PrivateChat Chat => field ??= new(this);

    /// <summary>The room that opens with the tab, or at once when it is open.</summary>
    public void SelectNext(PublicProfile partner)
    {
        Chat.Next = partner;
        if (Window.TabsReconstructor.ActiveTab == this)
            ShowRooms();
    }

    public override void OnActivate()
    {
        base.OnActivate();
        Chat.Listen(Messages, post => Show(post, isOwn: false));
        MainUI.Screen.Chats.Changed += OnRoomsChanged;
        ShowRooms();
    }

    public override void OnDeactivate()
    {
        MainUI.Screen.Chats.Changed -= OnRoomsChanged;
        Chat.Leave();
        base.OnDeactivate();
    }

    /// <summary>A press on a room. The one that is open shows the partner's card.</summary>
    public void OnSelectParticipantInList(PublicProfile partner, int state)
    {
        if (Chat.Partner?.Id == partner.Id)
            ShowPlayerInfoPanel(partner, state);
        else
            ChatWithParticipant(partner);
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => Chat.Post(text, WhileChosen<ChatPost>(post =>
    {
        onSent();
        Show(post, isOwn: true);
    }));

    public void TryToGetMoreMessages(long lastMessageId) => Chat.ReadOlder(lastMessageId, WhileChosen<ChannelPage>(Window.PostsReconstructor.AddPostListToTop));

    public void TryToIgnoreParticipant(PublicProfile participant) => Chat.Ignore(participant, ignored =>
    {
        MainUIEventHelper.InfoFeed.AddMessageFmt(
            ChatRules.IgnoredText, InfoFeedIconNames.X, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, MainUI.NameOf(ignored));
        MainUI.Screen.Chats.Forget(ignored);
    });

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

    private void ShowRooms()
    {
        if (Data.ParticipantsCount == 0)
        {
            Window.ShowEmpty(NobodyText);
            return;
        }
        Window.PrivateEmptyLabel.SetActive(false);
        Window.PlayerInfo.SetActive(false);
        Window.PrivateReconstructor.Show(this);
        var partner = Chat.FindNext();
        if (Chat.Partner?.Id != partner.Id)
            ChatWithParticipant(partner);
    }

    private void ChatWithParticipant(PublicProfile partner)
    {
        Window.PostsReconstructor.Show(this);
        Window.EnterPostPanel.SetActive(false);
        Chat.Join(partner, WhileChosen<ChannelPage>(page =>
        {
            Window.PostsReconstructor.AddPostList(page);
            Window.EnterPostPanel.Show(this);
            Window.PrivateReconstructor.Refresh(partner);
            ShowUnread();
        }));
    }

    private void Show(ChatPost post, bool isOwn)
    {
        Window.PostsReconstructor.AddPost(post, isOwn);
        Window.PrivateReconstructor.Refresh(Chat.Partner);
    }

    /// <summary>The first room opens by itself, and the next one after a partner was ignored, here or on an invitation.</summary>
    private void OnRoomsChanged()
    {
        if (Chat.IsNowhere)
        {
            Chat.Leave();
            Window.HideGUI();
            ShowRooms();
        }
        else
            Window.PrivateReconstructor.Refresh(Chat.Partner);
    }
}

/// <summary>The rooms, the one with the newest post above.</summary>
public sealed class GUIMainNewChatPrivateReconstructor : SceneComponent, ILocalizable
{
    private const int CaptionText = 45012;

    private readonly List<GUIMainNewChatPrivateRoom> m_items = [];
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    private GUIMainNewChatPrivateTab m_chatTab = null!;

    public void Show(GUIMainNewChatPrivateTab tab)
    {
        m_chatTab = tab;
        SceneObject.SetActive(true);
        Refresh(null);
    }

    public void Refresh(PublicProfile? open)
    {
        var rooms = ClientContext.ChatData!.PrivatePartitions;
        foreach (var item in m_items.Where(item => !rooms.Contains(item.ChatProfile)).ToList())
        {
            m_items.Remove(item);
            SceneObject.Destroy(item.SceneObject);
        }
        foreach (var room in rooms.Where(room => !m_items.Exists(item => item.ChatProfile == room)))
        {
            var item = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!;
            item.SetActive(true);
            m_items.Add(item.GetComponent<GUIMainNewChatPrivateRoom>()!);
            m_items[^1].Initiate(m_chatTab, room);
        }
        foreach (var item in m_items)
            item.Refresh(item.ChatProfile.Profile.Id == open?.Id);
        m_table.RepositionNext = true;
    }

    public void OnLocalizationChange() => m_labelCaption.Text = Texts.Get(CaptionText);

    protected override void OnCreated()
    {
        m_itemPrefab.SetActive(false);
        OnLocalizationChange();
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    private void ChangeProfileState(PublicProfile profile, int state)
    {
        if (m_items.Find(item => item.ChatProfile.Profile.Id == profile.Id).IsAlive(out var item))
            item.ChangeState(state);
    }
}

public sealed class GUIMainNewChatPrivateRoom : SceneComponent
{
    [FromTemplate] private UILabel m_labelPlayerName = null!, m_labelLvl = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!;
    [FromTemplate] private SceneObject m_chosen = null!;
    [FromTemplate] private GUIMainNewChatUnreadIndicator m_unreadIndicator = null!;
    private GUIMainNewChatPrivateTab m_chatTab = null!;
    private int m_profileState;

    public ChatProfile ChatProfile { get; private set; } = null!;

    public void Initiate(GUIMainNewChatPrivateTab tab, ChatProfile room)
    {
        (m_chatTab, ChatProfile) = (tab, room);
        m_spriteFlag.SpriteName = ClientContext.GetCountryFlag(room.Profile.Fraction);
        m_labelLvl.Text = room.Profile.Rank.Id.ToString();
        RecolorName();
    }

    public void Refresh(bool isOpen)
    {
        // The table sorts by name.
        Name = ChatProfile.Date.ToString("yyyy-MM-dd-HH-mm-ss");
        m_chosen.SetActive(isOpen);
        m_unreadIndicator.SetCount(ChatProfile.Unread);
    }

    public void ChangeState(int state)
    {
        m_profileState = state;
        RecolorName();
    }

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        m_chatTab.OnSelectParticipantInList(ChatProfile.Profile, m_profileState);
    }

    private void RecolorName() => m_labelPlayerName.Text = $"{ProfileInfoHelper.MarkOf(ChatProfile.Profile, m_profileState)} {ChatRules.NameOf(ChatProfile.Profile)}";
}
