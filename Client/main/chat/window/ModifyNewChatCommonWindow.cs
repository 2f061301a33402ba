/*
 * Shows the posts of one channel and holds back new ones while the player reads further up.
 * Arriving posts enter m_cachePost; OnGetCachePostClick moves them into m_items, keeps the newest
 * thirty and scrolls to the end. That happens at once near the end of the list, otherwise when the
 * button is pressed or scrolling stops there. Each post becomes a CommonChatItem, which opens its
 * writer's card through the tab and can join a room. TopChatItem draws the common part and also
 * serves as the pinned post.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The newest posts of a channel, one's own at the other side. Whoever reads further up finds the new ones behind a button.</summary>
public class ModifyNewChatCommonWindow : ModifyNewChatWindowBase
{
    /// <summary>
    /// The first limits the posts kept on screen, the second the number written on the button.
    /// </summary>
    private const int m_max_item_count = 30, MostCounted = 99;
    private const int PinnedHeight = 66;
    private const float DistanceForAutoScrolling = 50;

    /// <summary>
    /// Newest first after each update, the reverse of how they read on screen.
    /// </summary>
    private readonly List<CommonChatItem> m_items = [];
    /// <summary>
    /// Posts that have arrived but are not shown yet. The button counts exactly these.
    /// </summary>
    private readonly List<ChatPost> m_cachePost = [];
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private SceneObject m_left_prefab = null!, m_right_prefab = null!, m_unReadBtn = null!, m_nothingYet = null!;
    [FromTemplate] private UILabel m_unReadTxt = null!;
    [FromTemplate] private UITable m_content = null!;
    [FromTemplate] private TopChatItem m_top_item = null!;

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        // The window starts empty for each showing; the tab then fills it with AddPostList.
        Clear();
        // A pinned post takes 66 from the top of the list, so the posts do not run beneath it.
        // Without one the list gets the full height back.
        m_content.GetComponent<UIPanel>()!.Anchors.Top.Absolute = m_top_item.ShowPinned(tab.GetTabType) ? -PinnedHeight : 0;
    }

    public void AddPost(ChatPost post)
    {
        m_cachePost.Add(post);
        // Within 50 of the end the player is taken to be reading the newest, and everything
        // waiting is shown with this post. Further up the list stays still and only the count
        // grows.
        if (PostScroll.IsNearEnd(m_content, DistanceForAutoScrolling))
            OnGetCachePostClick();
        else
            SetUnreadNum();
    }

    /// <summary>These are seen at once: what a channel begins with, and what the player has written himself.</summary>
    public void AddPostList(IEnumerable<ChatPost> posts)
    {
        m_cachePost.AddRange(posts);
        OnGetCachePostClick();
    }

    /// <summary>Called by the button, and when the list has been moved to its end.</summary>
    public void OnGetCachePostClick()
    {
        // A post whose Id is already on screen is skipped, so a page that overlaps the shown posts
        // adds nothing twice.
        foreach (var post in m_cachePost.Where(post => !m_items.Exists(item => item.Post.Id == post.Id)).ToList())
            CreatePost(post);
        m_cachePost.Clear();
        // Descending by Id, so that everything after the first thirty is the oldest.
        m_items.Sort((one, other) => other.Post.Id.CompareTo(one.Post.Id));
        foreach (var item in m_items.Skip(m_max_item_count))
            SceneObject.Destroy(item.SceneObject);
        // The objects are destroyed above, while the list still holds them. With 34 items this
        // removes 4 from index 30; with 12 it becomes RemoveRange(12, 0), which is valid and
        // removes nothing.
        m_items.RemoveRange(Math.Min(m_max_item_count, m_items.Count), Math.Max(m_items.Count - m_max_item_count, 0));
        SetUnreadNum();
        // Decided only after posts have been handed over. Clear hides the hint, so it does not
        // show before the channel has answered.
        m_nothingYet.SetActive(m_items.Count == 0);
        PostScroll.InstantRepositionToTheEnd(m_content);
    }

    public void MakePostsIgnored(PublicProfile profile)
    {
        foreach (var item in m_items.Where(item => item.Sender?.Id == profile.Id))
            item.RefillWithIgnore();
        // The replaced texts may differ in height, so the list is laid out anew.
        PostScroll.InstantRepositionToTheEnd(m_content);
    }

    protected override void OnCreated()
    {
        // The prefabs lie in the scene as patterns. They stay hidden, and CreatePost switches on
        // each copy.
        m_left_prefab.SetActive(false);
        m_right_prefab.SetActive(false);
        m_content.GetComponent<UIScrollView>()!.StoppedMoving += () =>
        {
            // Reaching the end by hand does the same as pressing the button.
            if (m_cachePost.Count > 0 && PostScroll.IsNearEnd(m_content, DistanceForAutoScrolling))
                OnGetCachePostClick();
        };
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    protected void Clear()
    {
        m_items.ForEach(item => SceneObject.Destroy(item.SceneObject));
        m_items.Clear();
        m_cachePost.Clear();
        SetUnreadNum();
        m_nothingYet.SetActive(false);
    }

    /// <summary>
    /// Kept in each post of that player, so a press on any of his heads opens the card with the
    /// latest state.
    /// </summary>
    private void ChangeProfileState(PublicProfile profile, int state)
    {
        foreach (var item in m_items.Where(item => item.Sender?.Id == profile.Id))
            item.ChangeSenderState(state);
    }

    /// <summary>
    /// The name holds the Id as nine hexadecimal digits with leading zeros, so that order by text
    /// equals order by number: 9 gives post_000000009 and 10 gives post_00000000a, which follows
    /// it. Without the zeros, 16 ("10") would come before 9.
    /// </summary>
    private void CreatePost(ChatPost post)
    {
        var item = LoomTools.AddChild(m_content.SceneObject, ChatRules.IsOwn(ChatRules.SenderOf(post)) ? m_right_prefab : m_left_prefab)!;
        // The table sorts by name.
        item.Name = $"post_{post.Id:x9}";
        item.SetActive(true);
        m_items.Add(item.GetComponent<CommonChatItem>()!);
        m_items[^1].Initiate(GetTab, post);
    }

    private void SetUnreadNum()
    {
        // 99 is written out, 100 and above become "99+".
        m_unReadTxt.Text = FixedTexts.Format("未读消息{0}条", m_cachePost.Count > MostCounted ? MostCounted + "+" : m_cachePost.Count.ToString());
        m_unReadBtn.SetActive(m_cachePost.Count > 0);
    }
}

/// <summary>A post with its writer's head. By itself it is pinned above the others, if the scripts have something to say there.</summary>
public class TopChatItem : SceneComponent
{
    private const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    [FromTemplate] private PlayerIconItem m_player_item = null!;
    [FromTemplate] private UISprite m_fraction_flag = null!, m_rankSp = null!;
    [FromTemplate] private UILabel m_nick_name = null!, m_time_label = null!, m_msg = null!;

    public ChatPost Post { get; private set; } = null!;

    /// <summary>
    /// Null for posts without a writer. These get the system's name and no head, flag or rank.
    /// </summary>
    public PublicProfile? Sender => ChatRules.SenderOf(Post);

    /// <summary>False when there is nothing.</summary>
    public bool ShowPinned(ModifyNewChatTab tab)
    {
        string text = LuaManager.Instance.GetTopChat(tab.ToString());
        SceneObject.SetActive(text.Length > 0);
        // The scripts give only a text, so a post is made around it, dated with the server's
        // present time.
        if (text.Length > 0)
            Show(new CommonChatPost(text, Utils.ServerDateTimeNow));
        return text.Length > 0;
    }

    protected void Show(ChatPost post)
    {
        // Comes first, because Sender is read from Post in all that follows.
        Post = post;
        m_player_item.SetActive(Sender != null);
        m_fraction_flag.SceneObject.SetActive(Sender != null);
        m_rankSp.SceneObject.SetActive(Sender != null);
        m_nick_name.Text = Sender == null ? Texts.Get(ChatRules.SystemNameText) : MainUI.NameOf(Sender);
        if (Sender is { } sender)
        {
            m_player_item.IniWithProfile(sender);
            m_fraction_flag.SpriteName = ClientContext.GetCountryFlag(sender.Fraction);
            // Language carries the stage of the rank here.
            m_rankSp.SpriteName = LuaManager.Instance.GetRankIconByStage(sender.Language, sender.Fraction.Id);
        }
        // The post's date is turned into the player's local time. The invariant culture keeps
        // digits and calendar the same on each system.
        m_time_label.Text = Utils.SCToLocalTime(post.Date).ToString(DateFormat, CultureInfo.InvariantCulture);
        UpdatePostText();
    }

    protected void UpdatePostText() => m_msg.Text = ChatRules.PrepareChatText(Post);
}

/// <summary>A press on the head opens the writer's card. A call for a room has a button that joins it.</summary>
public sealed class CommonChatItem : TopChatItem
{
    [FromTemplate] private SceneObject m_join = null!;
    private ModifyNewChatTabBase m_tab = null!;
    private int m_senderState;

    public void Initiate(ModifyNewChatTabBase tab, ChatPost post)
    {
        m_tab = tab;
        // Reads the argument and not Post, which is set only by Show below. One's own call gets no
        // button.
        m_join.SetActive(RoomCall.Read(post) != null && !ChatRules.IsOwn(ChatRules.SenderOf(post)));
        Show(post);
    }

    public void ChangeSenderState(int state) => m_senderState = state;

    public void RefillWithIgnore()
    {
        // Overwrites the text in the post itself, so the earlier wording does not come back when
        // the label is drawn again.
        Post.Text = Texts.Get(ChatRules.MutedPostText);
        m_join.SetActive(false);
        UpdatePostText();
    }

    /// <summary>Called by a press on the head.</summary>
    public void ClickHead()
    {
        // A post of the system has no card to open.
        if (Sender == null)
            return;
        GUIMainModifyNewChatWindow.Track(CustomEvent.panel_avtar_in_chat, m_tab.GetTabType.ToString());
        m_tab.ShowPlayerInfoPanel(Sender, m_senderState, Post);
    }

    /// <summary>Called by the button of a call.</summary>
    public void Join() => RoomCall.Read(Post)?.Join(Sender);
}
