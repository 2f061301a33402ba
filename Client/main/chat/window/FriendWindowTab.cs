/*
 * Lists the player's friends in the chat window and opens a private room with the one chosen.
 * Friends holds the list and the unread count, and both the tab and the window follow its Changed
 * event. The tab listens from creation to destruction, so its dot stays right while another tab is
 * open; the window listens only while it is enabled and redraws the whole list each time.
 */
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
        // Asked for already here, because the dot needs the count before the friends' window has
        // ever been opened.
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

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    /// <summary>
    /// Built on first use, since an initializer could not refer to the prefab and the table.
    /// </summary>
    private CellList<FriendItem> m_items => field ??= new(m_itemPrefab, m_table);

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        // Draws what is already known, so the player need not wait; fresh data then arrives
        // through Changed and draws the list again.
        Redraw();
        Friends.Ask();
    }

    public void Talk(PublicProfile friend) => PrivateChat.Open(this, friend, ChatWindow.SelectPrivateTab);

    protected override void OnCreated() => m_itemPrefab.SetActive(false);

    protected override void OnEnabled() => Friends.Changed += Redraw;

    protected override void OnDisabled() => Friends.Changed -= Redraw;

    private void Redraw()
    {
        m_items.Fill(Friends.All, (row, friend) => row.Initiate(this, friend));
        // Must come before ShowNobody, or the notice would be hidden with the rest. It also clears
        // an old notice once there is a friend.
        ChatWindow.HideAllWindows();
        if (Friends.All.Count == 0)
            ChatWindow.ShowNobody(NobodyText);
    }
}

public sealed class FriendItem : SceneComponent
{
    [FromTemplate] private PlayerIconItem m_player_item = null!;
    [FromTemplate] private UILabel m_nick_name = null!, m_state_label = null!;
    private ModifyNewChatFriendWindow m_window = null!;
    private PublicProfile m_profile = null!;

    /// <summary>
    /// Rows are filled again on each redraw, so everything that depends on the friend is replaced
    /// here, including the profile that Talk and Remove use.
    /// </summary>
    public void Initiate(ModifyNewChatFriendWindow window, Friend friend)
    {
        (m_window, m_profile) = (window, friend.Profile);
        m_player_item.IniWithProfile(m_profile);
        (m_nick_name.Text, m_state_label.Text) = (MainUI.NameOf(m_profile), StateNames.Of(friend.State));
    }

    public void Talk() => m_window.Talk(m_profile);

    /// <summary>The first half of a double click has brought the next friend here.</summary>
    public void Remove()
    {
        if (!Pointer.IsSecondClick)
            Friends.Remove(m_profile.Id);
    }
}
