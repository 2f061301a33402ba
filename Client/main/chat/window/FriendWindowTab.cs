namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The player's friends: to talk with one is to open the room with him.</summary>
public sealed class ModifyNewChatTabFriend : ModifyNewChatTabBase
{
    private const int NobodyText = 45022;

    private readonly List<FriendItem> m_items = [];

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Friend;

    public override void OnActivated()
    {
        base.OnActivated();
        Redraw();
        Friends.Ask();
    }

    public void Talk(PublicProfile friend) => PrivateChat.Open(this, friend, ChatWindow.SelectPrivateTab);

    protected override void OnCreated()
    {
        base.OnCreated();
        m_itemPrefab.SetActive(false);
        Friends.Changed += Redraw;
        EventManager.AddListener(EventID.GetFriendMsg, UpdateRed);
        if (!ClientMainContext.IsWarm)
            Friends.Ask();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Friends.Changed -= Redraw;
        EventManager.SafeRemoveListener(EventID.GetFriendMsg, UpdateRed);
    }

    private void UpdateRed(Dictionary<string, object?>? arguments) => SetUnread(0, Friends.Unread > 0);

    private void Redraw()
    {
        UpdateRed(null);
        if (!IsOpen)
            return;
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
    private ModifyNewChatTabFriend m_tab = null!;
    private PublicProfile m_profile = null!;

    public void Initiate(ModifyNewChatTabFriend tab, Friend friend)
    {
        (m_tab, m_profile) = (tab, friend.Profile);
        m_player_item.IniWithProfile(m_profile);
        (m_nick_name.Text, m_state_label.Text) = (MainUI.NameOf(m_profile), StateNames.Of(friend.State));
    }

    public void Talk() => m_tab.Talk(m_profile);

    public void Remove() => Friends.Remove(m_profile.Id);
}
