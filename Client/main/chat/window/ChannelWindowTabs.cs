/*
 * Runs the chat window's channels that many players share. The base tab joins its ChatChannel on
 * opening, sends posts through it and leaves it on closing; the derived tabs supply the channel
 * and say who is a member. Others get ShowClosed instead, which in the clan tab is a paged list of
 * clans with buttons to apply or withdraw. When the clans change, an open tab starts again if its
 * membership no longer fits what it joined.
 */
using com.stonecrow.vyr.scenes.main.gui.rating;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A channel that many read.</summary>
public abstract class ModifyNewChatChannelTab(ChatChannel channel) : ModifyNewChatTabBase, ICanWriteMessages, ICanGoPrivate
{
    /// <summary>
    /// Tells OnDeactivated whether there is a channel to leave, and StartAgain whether the tab
    /// still fits the player's membership.
    /// </summary>
    private bool m_isJoined;

    /// <summary>
    /// Derived tabs use this and not their own constructor parameter, so the channel is captured
    /// once, in this class.
    /// </summary>
    protected ChatChannel Channel => channel;

    /// <summary>For whom the channel is open.</summary>
    protected virtual bool IsMember => true;

    /// <summary>
    /// The cast throws unless the window paired with this tab is a ModifyNewChatCommonWindow or
    /// derives from it, as the clan window does.
    /// </summary>
    protected ModifyNewChatCommonWindow Posts => (ModifyNewChatCommonWindow)GetSelfWindow;

    public override void OnActivated()
    {
        base.OnActivated();
        // Comes before the membership test, so that a player who is shut out still hears when a
        // clan has taken him.
        MainUI.Screen.Clans.Changed += StartAgain;
        if (!IsMember)
        {
            ShowClosed();
            return;
        }
        // Listening comes before joining, so that no post is lost between the two.
        channel.Listen(Messages, Posts.AddPost);
        channel.Join(this, WhileOpen<ChannelPage>(page =>
        {
            Posts.AddPostList(page.Posts);
            ChatWindow.EnterPostWindow.Show(this);
        }));
        // Set when the join is asked for, not when it is answered, so a tab closed in between
        // still leaves the channel.
        m_isJoined = true;
    }

    public override void OnDeactivated()
    {
        // Must match the subscription in OnActivated, or a closed tab would start itself again and
        // each opening would add one more call.
        MainUI.Screen.Clans.Changed -= StartAgain;
        base.OnDeactivated();
        if (m_isJoined)
            channel.Leave();
        m_isJoined = false;
    }

    /// <summary>
    /// What is shown is the post the channel hands back, not the typed text, and onSent waits for
    /// it too.
    /// </summary>
    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent) => channel.Post(this, text, receiver, WhileOpen<ChatPost>(post =>
    {
        onSent();
        Posts.AddPostList([post]);
    }));

    public void GoToPrivateChat(PublicProfile participant) => PrivateChat.Open(this, participant, ChatWindow.SelectPrivateTab);

    /// <summary>
    /// Reached only when IsMember is false. A tab that overrides IsMember should override this as
    /// well, or the player is told nothing.
    /// </summary>
    protected virtual void ShowClosed()
    {
    }

    /// <summary>He may have been accepted into a clan meanwhile, or excluded.</summary>
    private void StartAgain()
    {
        // Equal values mean nothing has changed for this tab: joined and still a member, or
        // neither. A new member goes on to join, and a former one to leave and see ShowClosed.
        if (m_isJoined == IsMember)
            return;
        // Has to run before OnActivated, because it reads and resets m_isJoined and removes the
        // subscription that OnActivated adds again.
        OnDeactivated();
        ChatWindow.HideAllWindows();
        OnActivated();
    }
}

/// <summary>One in which strangers meet: they can be muted and reported.</summary>
public abstract class ModifyNewChatPublicTab(ChatChannel channel) : ModifyNewChatChannelTab(channel), ICanMute, ICanComplaint
{
    public void TryToMuteParticipant(PublicProfile participant) => Channel.Mute(this, participant, WhileOpen<PublicProfile>(Posts.MakePostsIgnored));

    public void TryToComplaintPost(ChatPost post) => Channel.Complain(post);

    public bool IsProfileBanned(PublicProfile profile) => false;
}

public sealed class ModifyNewChatTabGeneral() : ModifyNewChatPublicTab(new GeneralChannel())
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.General;
}

public sealed class ModifyNewChatTabFraction() : ModifyNewChatPublicTab(new FactionChannel())
{
    private const int NoClanText = 45020;

    [FromTemplate] private UISprite m_flag = null!;

    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Fraction;

    /// <summary>
    /// The test is for a clan, not a fraction, so a player without a clan sees the notice here as
    /// well.
    /// </summary>
    protected override bool IsMember => MainUI.Player.Clan != null;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_flag.SpriteName = ChatRules.FactionIcon;
    }

    protected override void ShowClosed() => ChatWindow.ShowNoClan(NoClanText);
}

/// <summary>Whoever has no clan finds one here.</summary>
public sealed class ModifyNewChatTabClan() : ModifyNewChatChannelTab(new ClanChannel())
{
    private const string JoinClanText = "战场上任何人无法独自生存，只有与队友一起并肩作战,\n互相支持才能获得最后的荣誉。指挥官,是时候加入一个战队了!";

    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Clan;

    protected override bool IsMember => MainUI.Player.Clan != null;

    protected override int Unread => ClientContext.ChatData!.UnreadClanPostsAmount;

    private ModifyNewChatClanWindow Clans => (ModifyNewChatClanWindow)GetSelfWindow;

    protected override void ShowClosed()
    {
        Clans.ShowClan();
        ChatWindow.ShowBottom(FixedTexts.Get(JoinClanText));
    }
}

/// <summary>The talk of the clan, or a list of all clans for whoever has none.</summary>
public sealed class ModifyNewChatClanWindow : ModifyNewChatCommonWindow
{
    [FromTemplate] private ModifyNewChatClanList m_clanList = null!;

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        // Each Show hides the list, so ShowClan works only when called after it.
        m_clanList.SetActive(false);
    }

    public void ShowClan() => m_clanList.Show();
}

/// <summary>All clans, by their rating.</summary>
public sealed class ModifyNewChatClanList : GUIMainScrollableList<NewChatClanItem, PublicClan>
{
    public void Show()
    {
        SceneObject.SetActive(true);
        Initiate();
        // Pages count from 1.
        RequestPage(1);
    }

    /// <summary>
    /// The page number is taken from the answer, not from the request.
    /// </summary>
    protected override void RequestPage(int page) => Ask<ClanListAnswer>(new ClanListRequest { Page = page }, answer => (answer.Page, answer.Clans));

    protected override void Fill(NewChatClanItem row, PublicClan clan, int place) => row.Initiate(clan, place);
}

/// <summary>A clan with the way into it, or back.</summary>
public sealed class NewChatClanItem : SceneComponent
{
    [FromTemplate] private GUIMainClanEmblem m_emblem = null!;
    [FromTemplate] private UILabel m_place = null!, m_clanName = null!, m_members = null!;
    [FromTemplate] private SceneObject m_joinBtn = null!, m_cancelBtn = null!;
    private PublicClan m_clan = null!;

    public void Initiate(PublicClan clan, int place)
    {
        // Must be set before ShowButtons, which looks up the application for this clan.
        m_clan = clan;
        m_emblem.Initiate(clan);
        (m_place.Text, m_clanName.Text, m_members.Text) = ($"{place}", MainUI.NameOf(clan), $"{clan.Amount}");
        ShowButtons();
    }

    public void ClickJoinClan()
    {
        // Reported on the click, before the outcome is known, so applications that fail are
        // counted too.
        MainTracking.Report(
            CustomEvent.panel_chat_event_id, CustomEvent.panel_clan_shen_qing_in_chat, nameof(ModifyNewChatTab.Clan),
            new() { ["clanID"] = m_clan.Id });
        ClanCalls.Apply(m_clan, ShowButtons);
    }

    public void OnButtonCancelClick() => ClanCalls.Withdraw(m_clan, ShowButtons);

    /// <summary>
    /// A refusal can come while the list is open; the join button then returns. The subscription
    /// ends with OnDisabled, so hidden rows are not called.
    /// </summary>
    protected override void OnEnabled() => MainUI.Screen.Clans.Refused += ShowButtons;

    protected override void OnDisabled() => MainUI.Screen.Clans.Refused -= ShowButtons;

    /// <summary>
    /// The row keeps no flag of its own but asks ClanCalls each time, so it can be called from
    /// anywhere and exactly one of the two buttons is on.
    /// </summary>
    private void ShowButtons()
    {
        bool hasApplied = ClanCalls.Find(m_clan) != null;
        m_joinBtn.SetActive(!hasApplied);
        m_cancelBtn.SetActive(hasApplied);
    }
}
