/*
 * Shows a player's card over the chat and offers what the current tab allows to be done with him.
 * Show stores the tab, profile, state and post, and Redraw derives every label and button from
 * these four. While the card is visible, a change of friends or a newer state of the same player
 * draws it again. The buttons act through the tab that opened the card: muting and reporting
 * depend on its interfaces, and leaving for a profile or a battle closes the whole chat window.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The small card of whoever has written a post, and what can be done with him from there.</summary>
public sealed class GUIMainNewPlayerInfoWindow : SceneComponent
{
    private const int AskMuteText = 826;
    private const int HeightAboveButtons = 164, RowHeight = 48, ButtonsInRow = 2;
    private const string Hidden = "***";
    /// <summary>
    /// Stands for a missing clan and for the missing role in it.
    /// </summary>
    private const string NoneText = "无";

    private static readonly Color mBtnEnableColor = Color.White, mBtnDisableColor = new(0.5f, 0.5f, 0.5f);

    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel m_nick_name = null!, m_rank_name = null!, m_clan_name = null!, m_idendify_name = null!;
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private SceneObject m_add_friend = null!, m_friend_chat = null!, m_invite_battle = null!, m_mute = null!, m_report = null!;
    [FromTemplate] private UISprite m_invite_battle_bg = null!, m_back = null!;
    private ModifyNewChatTabBase m_chatTab = null!;
    private PublicProfile m_profile = null!;
    /// <summary>
    /// Null when the card was opened from a partner and not from a post; then there is nothing to
    /// report.
    /// </summary>
    private ChatPost? m_post;
    /// <summary>
    /// Decides, together with the profile, whether an invitation to battle is possible.
    /// </summary>
    private int m_state;

    public void Show(ModifyNewChatTabBase tab, PublicProfile profile, int state, ChatPost? post)
    {
        (m_chatTab, m_profile, m_state, m_post) = (tab, profile, state, post);
        // The fields are filled before this, since becoming active starts listeners that compare
        // with m_profile. A card that is already open is simply drawn again.
        SceneObject.SetActive(true);
        Redraw();
    }

    /// <summary>
    /// The button is not changed here; Friends.Changed leads to Redraw, which swaps it for the
    /// private chat.
    /// </summary>
    public void AddFriend() => Friends.Add(m_profile.Id);

    /// <summary>
    /// Only changes the tab. The action that waits for the window to close stays as it was.
    /// </summary>
    public void FriendChatWithPlayer() => PrivateChat.Open(this, m_profile, m_chatTab.ChatWindow.SelectPrivateTab);

    public void SeeInfo()
    {
        Track(CustomEvent.panel_see_info_right_click);
        m_chatTab.ChatWindow.Hide();
        LuaManager.Instance.OpenProfileView(m_profile.Id);
    }

    public void OnGoToBattleButtonClick()
    {
        // A grey button can still be pressed, and then tells the player why it is grey.
        if (!TrainingInvitation.IsPossible(m_profile, m_state))
        {
            TrainingInvitation.ExplainWhyNot(m_profile);
            return;
        }
        // The chat closes only when Begin calls back, so it stays open if that never happens.
        TrainingInvitation.Begin(() =>
        {
            m_chatTab.ChatWindow.Hide();
            MainUI.Screen.CustomBattleSelectType.ShowWithCheckAssetBundles(m_profile, m_chatTab.GetTabType.ToString());
        });
    }

    public void Mute()
    {
        // Does nothing in tabs that cannot mute. Muting and its tracking both wait for the
        // player's confirmation.
        if (m_chatTab is ICanMute tab)
            MainUI.Confirm(Texts.Format(AskMuteText, MainUI.NameOf(m_profile)), () =>
            {
                tab.TryToMuteParticipant(m_profile);
                Track(CustomEvent.panel_mute_right_click);
            });
    }

    public void Report()
    {
        if (m_post == null || m_chatTab is not ICanComplaint tab)
            return;
        tab.TryToComplaintPost(m_post);
        Track(CustomEvent.panel_report_right_click);
    }

    /// <summary>Called by its closing button.</summary>
    public void Hide() => SceneObject.SetActive(false);

    protected override void OnEnabled()
    {
        // Nothing is subscribed while IsWarm is set. OnDisabled needs no such check, as removing a
        // handler that was never added changes nothing.
        if (ClientMainContext.IsWarm)
            return;
        Friends.Changed += Redraw;
        m_listeners.Add<ProfileChangeState>(change =>
        {
            // The message comes for other players, too; only the one on the card counts.
            if (change.Profile.Id != m_profile.Id)
                return;
            // A room's line brings less of a player than the server knows.
            (m_profile, m_state) = (change.Profile, change.State);
            Redraw();
        });
    }

    protected override void OnDisabled()
    {
        Friends.Changed -= Redraw;
        m_listeners.Clear();
    }

    private void Track(string action) => GUIMainModifyNewChatWindow.Track(action, m_chatTab.GetTabType.ToString(), m_profile);

    private void Redraw()
    {
        bool isOther = !ChatRules.IsOwn(m_profile), isFriend = Friends.IsFriend(m_profile.Id);
        m_add_friend.SetActive(isOther && !isFriend);
        // Offered to friends only, and not inside the private tab, where that talk is already at
        // hand.
        m_friend_chat.SetActive(isOther && isFriend && m_chatTab is not ModifyNewChatTabPrivateChat);
        m_invite_battle.SetActive(isOther);
        // Only the colour tells whether an invitation is possible; the button itself is there for
        // everybody else's card.
        m_invite_battle_bg.Color = TrainingInvitation.IsPossible(m_profile, m_state) ? mBtnEnableColor : mBtnDisableColor;
        m_mute.SetActive(isOther && m_chatTab is ICanMute);
        m_report.SetActive(isOther && m_chatTab is ICanComplaint && m_post != null);
        m_nick_name.Text = MainUI.NameOf(m_profile);
        // One's own card shows everything, whatever the privacy setting. Otherwise a closed
        // profile hides rank, clan and role, but not the name.
        bool isOpen = m_profile.PrivacyOpen || !isOther;
        m_rank_name.Text = isOpen ? RankName() : Hidden;
        m_clan_name.Text = isOpen ? MainUI.NameOf(m_profile.Clan, FixedTexts.Get(NoneText)) : Hidden;
        m_idendify_name.Text = isOpen ? RoleName() : Hidden;
        // Lets the grid close the gaps left by hidden buttons.
        m_grid.RepositionNext = true;
        // The profile can always be viewed.
        int buttons = 1 + new[] { m_add_friend, m_friend_chat, m_invite_battle, m_mute, m_report }.Count(button => button.ActiveSelf);
        // Rounds up to full rows: five buttons give (5 + 1) / 2 = 3 rows and a height of 164 + 48
        // * 3 = 308, a single one gives 1 row and 212. Adding 1 rounds up only for two in a row;
        // another ButtonsInRow needs ButtonsInRow - 1 there.
        m_back.Height = HeightAboveButtons + RowHeight * ((buttons + 1) / ButtonsInRow);
    }

    /// <summary>Others are described with the stage of their rank in place of a language.</summary>
    private string RankName()
    {
        ConfigManager.GetConfig<RankingData>(ConfigManager.military_rank, out var ranks);
        // The table is keyed by the number as text. A stage without a row gives an empty label.
        return ranks.GetValueOrDefault(m_profile.Language.ToString())?.militaryRank ?? "";
    }

    /// <summary>
    /// The leader is tested before the deputy, and whoever is neither counts as a plain member,
    /// also when the clan names no leader or deputy.
    /// </summary>
    private string RoleName() => FixedTexts.Get(m_profile.Clan switch
    {
        null => NoneText,
        { Leader: { } leader } when leader.Id == m_profile.Id => "队长",
        { Deputy: { } deputy } when deputy.Id == m_profile.Id => "副队长",
        _ => "队员",
    });
}

/// <summary>A row of the table "military_rank".</summary>
public sealed record RankingData
{
    public int id { get; init; }
    public string militaryRank { get; init; } = "";
}
