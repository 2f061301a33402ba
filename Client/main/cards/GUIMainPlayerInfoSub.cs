/*
 * Shows a player's card from the profile at hand and refines it as two answers arrive, one with
 * his state and one with his statistics. Both answers are matched by profile id, and both end in a
 * new decision on the buttons, which depend on the host's actions, on whether the player looks at
 * himself, and on the roles in the clan. The profile and the set of actions are shared by all
 * these steps. A showing has to come before any update, since the updates compare with the profile
 * it stores.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What can be done with a player from where the card is shown. What is null isn't offered.</summary>
public sealed class PlayerInfoSubActions
{
    public Action? BackAction { get; set; }
    public Action? GoPrivateAction { get; set; }
    public Action? GoToBattleAction { get; set; }
    public Action? IgnoreAction { get; set; }
    public Action? MuteAction { get; set; }
    public Action? AcceptClanRequestAction { get; set; }
    public Action? DenyClanRequestAction { get; set; }
    public Action? RemoveFromClanAction { get; set; }
    public Action? ShowMedalsAction { get; set; }
    public Action? MakeDeputyAction { get; set; }
}

/// <summary>The card of a player, in the chat, the ratings and the clan's lists. While it is shown it asks for state and figures itself.</summary>
public sealed class GUIMainPlayerInfoSub : SceneComponent, ILocalizable
{
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private GUIMainPlayerInfoSubBasic m_subBasic = null!;
    [FromTemplate] private GUIMainPlayerInfoSubDetails m_subDetails = null!;
    [FromTemplate] private GUIMainMedalsListShort m_medalsListShort = null!;
    [FromTemplate] private GUIMainActionButton m_backButton = null!;
    [FromTemplate] private GUIMainActionButton m_goPrivateButton3 = null!, m_goToBattleButton3 = null!, m_muteButton3 = null!;
    [FromTemplate] private GUIMainActionButton m_goPrivateButton2 = null!, m_goToBattleButton2 = null!, m_ignoreButton2 = null!;
    [FromTemplate] private GUIMainActionButton m_acceptClanRequestButton = null!, m_denyClanRequestButton = null!, m_removeFromClanButton = null!, m_makeDeputy = null!;
    [FromTemplate] private SceneObject m_buttons3Main = null!, m_buttons2Main = null!, m_buttonsClan = null!, m_leaderButtons = null!, m_removeFromClanButtons = null!;
    [FromTemplate] private UITable m_table = null!;

    private PlayerInfoSubActions m_actions = new();
    /// <summary>
    /// Null until the first showing, which IsOwn and the updates rely on. It is the caller's
    /// object, and UpdateDetails changes it in place.
    /// </summary>
    private PublicProfile m_profile = null!;

    private bool IsOwn => m_profile.Id == MainUI.Player.Id;

    /// <summary>Once, by the page that has the card in its list.</summary>
    public void PreInitialize(UIScrollView scroll, PlayerInfoSubActions actions)
    {
        m_actions = actions;
        foreach (var drag in GetComponentsInChildren<UIDragScroll>(true))
            drag.ScrollView = scroll;
    }

    /// <summary>
    /// The actions replace those from PreInitialize and stay in force for later showings too, until
    /// others are given.
    /// </summary>
    public void ShowWithBasicInfoAndActions(PublicProfile profile, PlayerInfoSubActions actions)
    {
        m_actions = actions;
        ShowWithBasicInfo(profile);
    }

    public void ShowWithBasicInfo(PublicProfile profile)
    {
        m_profile = profile;
        // The card is activated before the requests go out, because the listeners for their
        // answers are registered in OnEnabled.
        SceneObject.SetActive(true);
        m_backButton.Offer(m_actions.BackAction);
        // He counts as offline until the state answer comes; the battle button is decided by this
        // in the meantime.
        m_subBasic.Initiate(profile, ProfileChangeState.OFFLINE);
        m_subDetails.Initiate();
        // The lambda looks up the actions at the click, so it follows a set that was exchanged
        // later.
        m_medalsListShort.UpdateList(profile.Medals, () => m_actions.ShowMedalsAction?.Invoke());
        UpdateActions();
        MainUI.Send(new CheckProfileStateRequest { Profile = profile });
        MainUI.Send(new ProfileStatisticsRequest { Profile = profile });
    }

    public void UpdateDetails(ProfileStatisticsAnswer answer)
    {
        // Drops the late answer for a player shown before, and also an answer without a profile,
        // whose null id doesn't match.
        if (answer.Profile?.Id != m_profile.Id)
            return;
        (m_profile.Rank, m_profile.Stars) = (answer.Rank, answer.Stars);
        (m_profile.WinratioTotal, m_profile.WinratioCurrent) = ((sbyte)answer.WinratioTotal, (sbyte)answer.WinratioCurrent);
        // For the player himself the main window's stars are refreshed and the clan in the answer
        // isn't taken over; for others the clan is.
        if (IsOwn)
            MainUI.Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateStars(true);
        else
            m_profile.Clan = answer.Profile.Clan;
        // These calls take no values and draw from the profile, so they must follow the
        // assignments above.
        m_subBasic.UpdateClan();
        m_subBasic.UpdateStarsAndWinRate();
        m_subDetails.FillInfo(answer);
        UpdateActions();
    }

    public void UpdateProfileState(PublicProfile profile, int state)
    {
        if (profile.Id != m_profile.Id)
            return;
        // The state has to be stored first, as UpdateActions reads it back through
        // m_subBasic.State.
        m_subBasic.UpdateProfileState(state);
        UpdateActions();
    }

    /// <summary>Again whenever the roles in the clan have changed.</summary>
    public void UpdateActions()
    {
        ShowMainButtons();
        ShowClanButtons();
        // The layout comes last, when it is settled which groups of buttons are visible.
        m_table.Reposition();
    }

    public void OnLocalizationChange()
    {
        m_makeDeputy.SetText(0, Texts.Get(1537));
        m_acceptClanRequestButton.SetText(0, Texts.Get(1611));
        m_denyClanRequestButton.SetText(0, Texts.Get(1612));
        m_removeFromClanButton.SetText(0, Texts.Get(1613));
    }

    protected override void OnCreated() => OnLocalizationChange();

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        m_listeners.Add<ProfileStatisticsAnswer>(UpdateDetails);
        m_listeners.AddStates(UpdateProfileState);
    }

    /// <summary>
    /// The listeners live only while the card is enabled; the next activation registers them again.
    /// </summary>
    protected override void OnDisabled() => m_listeners.Clear();

    private void ShowMainButtons()
    {
        var (talk, battle, mute, ignore) = (m_actions.GoPrivateAction, m_actions.GoToBattleAction, m_actions.MuteAction, m_actions.IgnoreAction);
        // Talk, battle and mute together give the group of three. Otherwise battle with talk or
        // ignore gives the group of two, and without battle neither is shown. Battle and ignore
        // alone, for example, lead to the group of two.
        bool hasThree = talk != null && battle != null && mute != null;
        m_buttons3Main.SetActive(hasThree);
        m_buttons2Main.SetActive(!hasThree && battle != null && (talk ?? ignore) != null);
        OfferUnless(IsOwn, m_goPrivateButton3, talk);
        OfferUnless(IsOwn, m_goPrivateButton2, talk);
        // The player's secondary profile is treated like himself here: he can't mute or ignore it,
        // though he can still talk to it.
        OfferUnless(IsOwn || m_profile.Id == ClientContext.SecondaryProfile?.Id, m_muteButton3, mute);
        // In the group of two, talk and ignore exclude each other, and talk goes first.
        OfferUnless(IsOwn || m_profile.Id == ClientContext.SecondaryProfile?.Id, m_ignoreButton2, talk == null ? ignore : null);
        OfferBattle(m_goToBattleButton3);
        OfferBattle(m_goToBattleButton2);
    }

    private static void OfferUnless(bool isOneself, GUIMainActionButton button, Action? action)
    {
        // Offer comes first and deals with a missing action; ShowHidden then overrides it only
        // where an action exists, so a button that isn't offered doesn't reappear.
        button.Offer(action);
        if (isOneself && action != null)
            button.ShowHidden();
    }

    /// <summary>
    /// GoToBattleAction isn't checked here, because neither group is visible without it. When an
    /// invitation isn't possible, the click explains the reason instead.
    /// </summary>
    private void OfferBattle(GUIMainActionButton button)
    {
        if (IsOwn)
            button.ShowHidden();
        else if (TrainingInvitation.IsPossible(m_profile, m_subBasic.State))
            button.Show(OnBattleClick);
        else
            button.ShowHiddenWithAction(() => TrainingInvitation.ExplainWhyNot(m_profile));
    }

    private void ShowClanButtons()
    {
        var clan = MainUI.Player.Clan;
        // Without a clan both comparisons are with null and yield false.
        bool isOfficer = m_profile.Id == clan?.Leader.Id || m_profile.Id == clan?.Deputy?.Id;
        // Both actions are required, since the two buttons share one group: a host that gives only
        // one of them shows neither.
        m_buttonsClan.SetActive(ClanRoles.MayAdmit && m_actions is { AcceptClanRequestAction: not null, DenyClanRequestAction: not null });
        // The leader and the deputy can't be excluded, whoever is looking.
        m_removeFromClanButtons.SetActive(ClanRoles.MayExclude && !isOfficer && m_actions.RemoveFromClanAction != null);
        // The offer disappears as soon as the clan has a deputy, so a host has to call
        // UpdateActions after an appointment.
        m_leaderButtons.SetActive(ClanRoles.IsLeader && !IsOwn && !ClanRoles.HasDeputy && m_actions.MakeDeputyAction != null);
        m_acceptClanRequestButton.Offer(m_actions.AcceptClanRequestAction);
        m_denyClanRequestButton.Offer(m_actions.DenyClanRequestAction);
        m_removeFromClanButton.Offer(m_actions.RemoveFromClanAction);
        m_makeDeputy.Offer(m_actions.MakeDeputyAction);
    }

    private void OnBattleClick()
    {
        // Checked again at the click, since a search may have begun after the button was drawn;
        // the buttons are then brought up to date and no invitation starts.
        if (MainUI.Map.SearchingPvp)
            ShowMainButtons();
        else
            TrainingInvitation.Begin(() => m_actions.GoToBattleAction.SCSafeInvoke());
    }
}
