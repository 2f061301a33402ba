namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Conversations with one partner each: all partners at the left, the posts of the chosen one beside them.</summary>
public sealed class ModifyNewChatTabPrivateChat : ModifyNewChatTabBase, ICanWriteMessages
{
    private const int NobodyText = 836;

    [FromTemplate] private ModifyNewChatPFLeftWindow m_leftWindow = null!;
    [FromTemplate] private ModifyNewChatCommonWindow m_rightWindow = null!;
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.PrivateChat;

    private static ClientChatData Data => ClientContext.ChatData!;

    private PrivateChat Chat => field ??= new(this);

    /// <summary>The room that opens with the tab, or at once when it is open.</summary>
    public void SelectNext(PublicProfile partner)
    {
        Chat.Next = partner;
        if (IsOpen)
            ShowRooms();
    }

    public override void OnActivated()
    {
        base.OnActivated();
        Chat.Listen(Messages, post => Show(post, isOwn: false));
        MainUI.Screen.Chats.Changed += OnRoomsChanged;
        ShowRooms();
    }

    public override void OnDeactivated()
    {
        MainUI.Screen.Chats.Changed -= OnRoomsChanged;
        Chat.Leave();
        base.OnDeactivated();
    }

    /// <summary>A press on a partner. The one that is open shows his card.</summary>
    public void OnSelectParticipantInList(PublicProfile partner, int state)
    {
        if (Chat.Partner?.Id == partner.Id)
            ShowPlayerInfoPanel(partner, state, null);
        else
            ChatWithParticipant(partner);
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => Chat.Post(text, WhileOpen<ChatPost>(post =>
    {
        onSent();
        Show(post, isOwn: true);
    }));

    protected override void OnCreated()
    {
        base.OnCreated();
        CountUnread(() => Data.UnreadParticipantsCount);
    }

    private void ShowRooms()
    {
        bool hasRooms = Data.ParticipantsCount > 0;
        m_leftWindow.SetActive(hasRooms);
        m_rightWindow.SetActive(hasRooms);
        ChatWindow.HideAllWindows();
        if (!hasRooms)
        {
            ChatWindow.ShowCenter(Texts.Get(NobodyText));
            ChatWindow.ShowBottom(FixedTexts.Get("选位玩家,一起探讨高明的战术吧!"));
            return;
        }
        m_leftWindow.Refresh(this, Chat.Partner);
        var partner = Chat.FindNext();
        ChatWithParticipant(partner);
    }

    private void ChatWithParticipant(PublicProfile partner)
    {
        ChatWindow.PlayerInfoWindow.SetActive(false);
        m_rightWindow.Clear(this);
        Chat.Join(partner, WhileOpen<ChannelPage>(page =>
        {
            m_rightWindow.Add(page.Posts);
            m_leftWindow.Refresh(this, partner);
            ChatWindow.EnterPostWindow.Show(this);
        }));
    }

    private void Show(ChatPost post, bool isOwn)
    {
        if (isOwn)
            m_rightWindow.AddOwn(post);
        else
            m_rightWindow.Add(post);
        m_leftWindow.Refresh(this, Chat.Partner);
    }

    private void OnRoomsChanged()
    {
        if (Chat.IsNowhere)
        {
            Chat.Leave();
            ShowRooms();
        }
        else
            m_leftWindow.Refresh(this, Chat.Partner);
    }
}

/// <summary>The partners, the newest conversation above, and how many of them are there.</summary>
public sealed class ModifyNewChatPFLeftWindow : SceneComponent
{
    private readonly List<CommonPlayerItem> m_items = [];
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UILabel m_talkTitle = null!, m_count_label = null!;
    [FromTemplate] private UITextField m_input = null!;

    public void Refresh(ModifyNewChatTabPrivateChat tab, PublicProfile? open)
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
            m_items.Add(item.GetComponent<CommonPlayerItem>()!);
            m_items[^1].Initiate(tab, room);
        }
        foreach (var item in m_items)
            item.Refresh(item.ChatProfile.Profile.Id == open?.Id);
        m_talkTitle.Text = open == null ? "" : FixedTexts.Format("与{0}聊天中", MainUI.NameOf(open));
        UpdateLineCount();
        m_table.RepositionNext = true;
    }

    /// <summary>Called by the button of the search and the Enter key.</summary>
    public void Search()
    {
        string name = m_input.Value.Trim();
        m_input.Value = "";
        if (name.Length == 0)
            return;
        if (m_items.Find(item => string.Equals(item.ChatProfile.Profile.Name, name, StringComparison.OrdinalIgnoreCase)).IsAlive(out var found))
            found.OnClick();
        else
            MainUI.Screen.CommonMessageWindow.ShowMessage(FixedTexts.Get("没有找到玩家"));
    }

    protected override void OnCreated() => m_itemPrefab.SetActive(false);

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    private void ChangeProfileState(PublicProfile profile, int state)
    {
        if (m_items.Find(item => item.ChatProfile.Profile.Id == profile.Id).IsAlive(out var found))
            found.ChangeState(state);
        UpdateLineCount();
    }

    private void UpdateLineCount() => m_count_label.Text = $"{m_items.Count(item => item.State != ProfileChangeState.OFFLINE)}/{m_items.Count}";
}

/// <summary>A partner, with a dot when he has written something new.</summary>
public sealed class CommonPlayerItem : SceneComponent
{
    [FromTemplate] private PlayerIconItem m_player_item = null!;
    [FromTemplate] private UILabel m_nick_name = null!, m_state_label = null!;
    [FromTemplate] private SceneObject m_red = null!, m_chosen = null!;
    private ModifyNewChatTabPrivateChat m_tab = null!;

    public ChatProfile ChatProfile { get; private set; } = null!;

    public int State { get; private set; }

    public void Initiate(ModifyNewChatTabPrivateChat tab, ChatProfile room)
    {
        (m_tab, ChatProfile) = (tab, room);
        m_player_item.IniWithProfile(room.Profile);
        m_nick_name.Text = MainUI.NameOf(room.Profile);
        ChangeState(ProfileChangeState.OFFLINE);
    }

    public void Refresh(bool isOpen)
    {
        // The table sorts by name.
        Name = ChatProfile.Date.ToString("yyyy-MM-dd-HH-mm-ss");
        m_red.SetActive(ChatProfile.Unread > 0);
        m_chosen.SetActive(isOpen);
    }

    public void ChangeState(int state)
    {
        State = state;
        m_state_label.Text = StateNames.Of(state);
    }

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        m_tab.OnSelectParticipantInList(ChatProfile.Profile, State);
    }
}

public static class StateNames
{
    public static string Of(int state) => FixedTexts.Get(state switch
    {
        ProfileChangeState.ONLINE => "在线",
        ProfileChangeState.BATTLE => "战斗中",
        _ => "离线",
    });
}
