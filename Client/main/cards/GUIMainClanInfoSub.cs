/*
 * Shows a clan at once from what the caller knows and completes the card when the server answers.
 * Show resets the parts and sends the request; the answer passes a check that it belongs to this
 * clan, then fills the figures and decides between applying, withdrawing and a message that
 * explains the refusal. While the card is enabled, a change in the clans' decisions sends the
 * request again, so the button is always worked out from an answer. The members are fetched
 * separately, on a click. The host should hand over its actions before the first Show, which
 * already reads them.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What the host of a clan's card offers. An absent action has no button.</summary>
public sealed class ClanInfoSubActions
{
    public Action? BackAction { get; set; }
    public Action? ApplyAction { get; set; }
    public Action? CancelAction { get; set; }
    public Action<ClanParticipant>? ParticipantSelect { get; set; }
    public Action? ShowMedalsAction { get; set; }
}

/// <summary>The card of any clan, with its members on demand and the way to apply. It asks the server for the figures itself.</summary>
public sealed class GUIMainClanInfoSub : SceneComponent, ILocalizable
{
    private const int MembersText = 1594, ApplyText = 1559, WithdrawText = 1508;
    private const int OtherFactionText = 1554, OtherProfileText = 1562, RankTooLowText = 1558, RankBelowClansText = 1561, ClosedText = 1535, AppliedText = 1520;

    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private GUIMainActionButton m_goBackAction = null!, m_buttonApply = null!, m_showPlayersListButton = null!;
    [FromTemplate] private GUIMainClanInfoSubBasic m_basic = null!;
    [FromTemplate] private GUIMainClanInfoSubDetails m_details = null!;
    [FromTemplate] private GUIMainClanInfoSubPlayersList m_playersList = null!;
    [FromTemplate] private GUIMainMedalsListShort m_medalsListShort = null!;
    [FromTemplate] private UILabel m_labelApplyMessage = null!, m_playersListHeader = null!;
    [FromTemplate] private UITable m_table = null!;

    /// <summary>
    /// Starts with an empty set, so that the card works without a host's actions and simply offers
    /// none.
    /// </summary>
    private ClanInfoSubActions m_actions = new();
    private PublicClan? m_clan;

    public static ClanCall? ClanInClanCalls(PublicClan clan) => ClanCalls.Find(clan);

    /// <summary>Once, by the host: a drag on the card moves the host's view.</summary>
    public void PreInitialize(UIScrollView scrollView, ClanInfoSubActions actions)
    {
        m_actions = actions;
        // The argument true takes in inactive children as well, such as parts that are hidden at
        // this moment.
        foreach (var drag in GetComponentsInChildren<UIDragScroll>(true))
            drag.ScrollView = scrollView;
    }

    public void Show(PublicClan clan)
    {
        m_clan = clan;
        SceneObject.SetActive(true);
        m_goBackAction.Offer(m_actions.BackAction);
        // Stays hidden until the answer comes, since the rank the clan asks for and whether it is
        // open are known only from there.
        m_buttonApply.Hide();
        m_labelApplyMessage.SetActive(false);
        m_basic.Show(clan);
        m_details.Initiate();
        m_medalsListShort.UpdateList(clan.Medals, OnMoreMedalsClickShow);
        m_showPlayersListButton.Show(OnButtonShowPlayersListClick);
        m_playersListHeader.SetActive(false);
        m_playersList.Hide();
        m_table.RepositionNext = true;
        // Comes last, after the reset, so that the answer fills a card that has been cleared for
        // this clan.
        Ask();
    }

    public void OnLocalizationChange()
    {
        m_playersListHeader.Text = Texts.Get(MembersText);
        m_showPlayersListButton.SetText(0, Texts.Get(MembersText));
    }

    protected override void OnCreated()
    {
        OnLocalizationChange();
        // On a slow line the answer may come when the card is closed already.
        if (!ClientMainContext.IsWarm)
            m_listeners.Add<ClanInfoAnswer>(OnInfo);
    }

    /// <summary>
    /// The listener lasts from creation to destruction, unlike the two event handlers below, which
    /// last only while the card is enabled.
    /// </summary>
    protected override void OnDestroyed() => m_listeners.Clear();

    /// <summary>What the player may do here follows from what clans have decided of him.</summary>
    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Clans.Changed += Ask;
        MainUI.Screen.Clans.Refused += Ask;
    }

    protected override void OnDisabled()
    {
        // The same condition as in OnEnabled, so that each subscription has its removal; a change
        // to one needs the same change in the other.
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Clans.Changed -= Ask;
        MainUI.Screen.Clans.Refused -= Ask;
    }

    /// <summary>
    /// Before the first Show there is no clan, and an event that arrives then is ignored.
    /// </summary>
    private void Ask()
    {
        if (m_clan != null)
            MainUI.Send(new ClanInfoRequest { Clan = m_clan });
    }

    /// <summary>
    /// The ids are compared because the card may have moved on: if clan A was asked about and B is
    /// shown now, A's late answer is dropped.
    /// </summary>
    private void OnInfo(ClanInfoAnswer answer)
    {
        // A refusal names no clan.
        if (answer.Confirm && answer.Clan?.Id == m_clan?.Id)
            UpdateInfo(answer);
    }

    private void UpdateInfo(ClanInfoAnswer answer)
    {
        m_basic.UpdateInfo(answer);
        m_details.FillInfo(answer);
        // Looked up anew for each answer, as it decides both the action and the caption of the
        // button.
        var call = ClanInClanCalls(m_clan!);
        var (action, message) = FindWayIn(answer, call);
        m_buttonApply.Offer(action);
        m_buttonApply.SetText(0, Texts.Get(call != null ? WithdrawText : ApplyText));
        m_labelApplyMessage.SetActive(message != "");
        m_labelApplyMessage.Text = message;
        m_table.RepositionNext = true;
    }

    /// <summary>What the player may do, and what he reads: why he may not join, or since when the clan has his application.</summary>
    private (Action? Action, string Message) FindWayIn(ClanInfoAnswer answer, ClanCall? call)
    {
        var (player, clans) = (MainUI.Player, ClientMainContext.ClanConfiguration);
        // A player who has a clan gets neither a button nor an explanation. From here on the first
        // obstacle found is the one he reads.
        if (player.Clan != null)
            return (null, "");
        if (player.Fraction.Id != m_clan!.Fraction.Id)
            return (null, Texts.Get(OtherFactionText));
        if (clans.AnotherProfileInClan)
            return (null, Texts.Get(OtherProfileText));
        if (player.Rank.Id < clans.ClanJoinRank.Id)
            return (null, Texts.Format(RankTooLowText, Texts.Expand(clans.ClanJoinRank.Str)));
        // This is the clan's own demand, checked after the general one. If clans in general
        // require rank 5 and this one 7, a player of rank 4 reads about 5, and one of rank 5 reads
        // about 7.
        if (player.Rank.Id < answer.CallerRank.Id)
            return (null, Texts.Format(RankBelowClansText, Texts.Expand(answer.CallerRank.Str)));
        if (!answer.AvailableJoin)
            return (null, Texts.Get(ClosedText));
        if (call == null)
            return (m_actions.ApplyAction, "");
        // The date of the application is shown only together with the way to withdraw it; a host
        // without CancelAction gets neither.
        return m_actions.CancelAction is { } cancel ? (cancel, Texts.Format(AppliedText, Utils.SCToLocalTime(call.Date).ToString("dd.MM.yy"))) : (null, "");
    }

    private void OnMoreMedalsClickShow()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        m_actions.ShowMedalsAction?.Invoke();
    }

    private void OnButtonShowPlayersListClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        MainUI.Ask<ClanParticipantsAnswer>(new ClanParticipantsRequest { Clan = m_clan }, MainUI.OptionalWithRing, OnMessagePlayersListReceived);
    }

    private void OnMessagePlayersListReceived(ClanParticipantsAnswer answer)
    {
        // After a refusal the button stays, so the player can try again; it gives way to the
        // header only once there are members to show.
        if (!answer.Confirm)
            return;
        m_showPlayersListButton.Hide();
        m_playersListHeader.SetActive(true);
        m_playersList.Show(answer.Participants, m_actions.ParticipantSelect);
        m_table.RepositionNext = true;
    }
}
