namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A dot tells that a friend has written.</summary>
public sealed class ModifyNewChatTabFriend : ModifyNewChatTabBase
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Friend;

    protected override bool HasUnread => Friends.Unread > 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        Friends.Changed += UpdateRed;
        if (!ClientMainContext.IsWarm)
            Friends.Ask();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Friends.Changed -= UpdateRed;
    }
}

/// <summary>The player's friends: to talk with one is to open the room with him.</summary>
public sealed class ModifyNewChatFriendWindow : ModifyNewChatWindowBase
{
    private const int NobodyText = 45022;

    private readonly List<FriendItem> m_items = [];

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        Redraw();
        Friends.Ask();
    }

    public void Talk(PublicProfile friend) => PrivateChat.Open(this, friend, ChatWindow.SelectPrivateTab);

    protected override void OnCreated() => m_itemPrefab.SetActive(false);

    protected override void OnEnabled() => Friends.Changed += Redraw;

    protected override void OnDisabled() => Friends.Changed -= Redraw;

    private void Redraw()
    {
        while (m_items.Count < Friends.All.Count)
            m_items.Add(LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!.GetComponent<FriendItem>()!);
        foreach (var (index, item) in m_items.Index())
        {
            item.SetActive(index < Friends.All.Count);
            if (index < Friends.All.Count)
                item.Initiate(this, Friends.All[index]);
        }
        m_table.RepositionNext = true;
        ChatWindow.HideAllWindows();
        if (Friends.All.Count == 0)
            ChatWindow.ShowCenter(Texts.Get(NobodyText));
    }
}

public sealed class FriendItem : SceneComponent
{
    [FromTemplate] private PlayerIconItem m_player_item = null!;
    [FromTemplate] private UILabel m_nick_name = null!, m_state_label = null!;
    private ModifyNewChatFriendWindow m_window = null!;
    private PublicProfile m_profile = null!;

    public void Initiate(ModifyNewChatFriendWindow window, Friend friend)
    {
        (m_window, m_profile) = (window, friend.Profile);
        m_player_item.IniWithProfile(m_profile);
        (m_nick_name.Text, m_state_label.Text) = (MainUI.NameOf(m_profile), StateNames.Of(friend.State));
    }

    public void Talk() => m_window.Talk(m_profile);

    public void Remove() => Friends.Remove(m_profile.Id);
}
