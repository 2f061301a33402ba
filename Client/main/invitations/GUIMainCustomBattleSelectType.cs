/*
 * Lets the player pick a training, skirmish or 2x2 battle for an invitation to one guest. Opening
 * it pushes the guest's profile, Fill sets what stays the same, and Refresh runs every second,
 * because the timer and the locks can change while the popup is open. An open button closes the
 * popup and hands the guest on; a locked one stays clickable and gives the reason as a hint. The
 * two static methods work out those reasons from the guest and the player's current state.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>The choice of the battle to which a player shall be invited. What is closed says why.</summary>
public sealed class GUIMainCustomBattleSelectType : GUIMainPopup<PublicProfile>
{
    private const int InviteText = 2116, RankNeededText = 1970, NoInvitationsText = 2104, OtherLeagueText = 2105, PauseText = 2160;
    private const int PairNeedsText = 2245, PairTooEarlyText = 2252;
    /// <summary>
    /// Compared with the rank's Id, so guests of rank 1 and 2 can't be invited to a skirmish.
    /// </summary>
    private const int LowestGuestRank = 3, PvpRoom = 1;

    [FromTemplate] private UILabel m_trainingHeader = null!, m_trainingText = null!, m_skirmishHeader = null!, m_skirmishText = null!;
    [FromTemplate] private UILabel m_2X2Header = null!, m_2X2Text = null!, m_2X2Timer = null!;
    [FromTemplate] private GUIMainActionButton m_selectTraining = null!, m_selectSkirmish = null!, m_select2X2 = null!, m_cancelButton = null!;

    /// <summary>
    /// Set before the bundles are awaited. While it is null, Track reports nothing.
    /// </summary>
    private string? m_tab;

    private static SkirmishUserConfiguration Skirmish => ClientMainContext.SkirmishUserConfiguration;

    private PublicProfile Guest => ActiveData;

    private bool IsSkirmishOpen =>
        Skirmish.SentAlready < Skirmish.InvitationSend && MainUI.Player.Rank.League > 0 && MainUI.Player.Fraction.Id == Guest.Fraction.Id
        && !GUIMainCooperativeDescription.IsPaused && Guest.Rank.Id >= LowestGuestRank;

    /// <param name="tab">The name of the chat's tab from which it is opened, if it is.</param>
    public void ShowWithCheckAssetBundles(PublicProfile profile, string? tab)
    {
        m_tab = tab;
        MainUI.WithBundles(() => Show(profile));
    }

    public IGUIManagedWindowHandle? Show(PublicProfile profile) => Push(profile);

    protected override void Fill(PublicProfile data)
    {
        MainUI.Caption((m_trainingHeader, 19), (m_trainingText, 842), (m_skirmishHeader, 20), (m_skirmishText, 2115), (m_2X2Header, 21), (m_2X2Text, 2243));
        foreach (var button in new[] { m_selectTraining, m_selectSkirmish, m_select2X2 })
            button.SetText(0, Texts.Get(InviteText));
        // Training has no lock, so its button is set once here and not in Refresh.
        m_selectTraining.Show(OnTrainingClick);
        m_cancelButton.Show(() => CloseActive());
        StartRoutine(Yielders.EverySecond(Refresh));
    }

    private void Refresh()
    {
        m_2X2Timer.Text = GUIUtils.FormatLocalizedTime(GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching);
        if (IsSkirmishOpen)
            m_selectSkirmish.Show(OnSkirmishClick);
        else
            m_selectSkirmish.ShowHiddenWithAction(OnSkirmishLockedClick);
        if (WhyPairIsClosed(Guest) == null)
            m_select2X2.Show(On2X2Click);
        else
            m_select2X2.ShowHiddenWithAction(On2X2LockedClick);
    }

    private void OnTrainingClick()
    {
        // Track reads the guest from the open popup, so it has to come before CloseActive, which
        // ends the popup and returns the profile. The other click handlers keep the same order.
        Track("training");
        int guest = CloseActive().Id, secondsLeft = GUICustomInviteCdUtil.GetLastInviteLeftCdTime(guest);
        // The popup is already closed here, so a player who has to wait only sees the message.
        if (secondsLeft > 0)
        {
            MainUI.Say(InviteCooldown.WaitText(secondsLeft));
            return;
        }
        GUICustomInviteCdUtil.CreateInviteCd(guest);
        // Three cases: without the custom battle window there is only a message; a hidden window
        // without a room opens one with the guest; otherwise the guest is invited to what is
        // there. A room held by a hidden window first goes through TempLeaveRoom.
        if (!MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms))
            GUIMainWindowHelper.SayNotOpen();
        else if (!rooms.IsActive && !rooms.HoldsRoom)
            rooms.OnTraining(guest, PvpRoom);
        else
        {
            if (!rooms.IsActive)
                rooms.TempLeaveRoom(true);
            Module.InvitePlayer(guest);
            MainTracking.Report(CustomEvent.panel_custom_event_id, "panel_join_in_rightchat_invite");
        }
    }

    private void OnSkirmishClick()
    {
        Track("Skirmish");
        MainUI.Screen.SkirmishBattleDialog.Show(CloseActive(), returnToBattleSelect: true);
    }

    private void OnSkirmishLockedClick()
    {
        Track("Skirmish");
        // The reason is worked out anew at the click. It may be null, for instance for a guest of
        // too low a rank, and then no hint appears.
        if (WhySkirmishIsClosed(Guest) is { } reason)
            MainUI.Hint(reason);
    }

    /// <summary>Null when the guest can be invited, or when there is nothing to say.</summary>
    public static string? WhySkirmishIsClosed(PublicProfile guest)
    {
        var own = MainUI.Player;
        // The first reason that applies wins, so the player's own missing league is named before
        // anything about the guest. The text names the first rank in the list that has a league.
        if (own.Rank.League < 1)
            return ClientMainContext.Ranks.Find(rank => rank.League != 0) is { } needed ? Texts.Format(RankNeededText, Texts.Expand(needed.Str)) : null;
        if (guest.Rank.Id < LowestGuestRank)
            return null;
        // With 5 of 5 invitations sent this text is given, even if the guest is also of another
        // faction.
        if (Skirmish.SentAlready >= Skirmish.InvitationSend)
            return Texts.Get(NoInvitationsText);
        if (own.Fraction.Id != guest.Fraction.Id || own.Rank.League != guest.Rank.League)
            return Texts.Get(OtherLeagueText);
        return GUIMainCooperativeDescription.IsPaused ? Texts.Format(PauseText, GUIUtils.FormatLocalizedTime(MainUI.SecondsUntil(Skirmish.Info.DtNext))) : null;
    }

    private void On2X2Click()
    {
        Track("world_2v2");
        GUIMainStrategicMapWindow.Notifier.ClearAll(NotificationType.Ww2X2);
        MainUI.Screen.Ww2X2BattleDialog.Show(CloseActive());
    }

    private void On2X2LockedClick()
    {
        Track("world_2v2");
        if (WhyPairIsClosed(Guest) is { } reason)
            MainUI.Hint(reason);
    }

    /// <summary>Null when the guest can be invited.</summary>
    public static string? WhyPairIsClosed(PublicProfile guest)
    {
        var (own, war) = (MainUI.Player, ClientMainContext.WorldWarConfiguration);
        // The lower of the two ranks decides: with rank 10 needed, 12 and 8 give 8, and the pair
        // is refused. A difference of faction gives the same text.
        if (own.Fraction.Id != guest.Fraction.Id || Math.Min(own.Rank.Id, guest.Rank.Id) < war.RankFor2x2.Id)
            return Texts.Format(PairNeedsText, Texts.Expand(war.RankFor2x2.Str));
        // The configured value is multiplied by 60 before the comparison: a value of 5 gives 300,
        // so 301 left is too early and 300 is open.
        return GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching > war.Matching2x2Available * 60 ? Texts.Get(PairTooEarlyText) : null;
    }

    private void Track(string battleType)
    {
        if (m_tab != null)
            MainTracking.Report(
                CustomEvent.panel_chat_event_id, "panel_invite_pk_right_click", m_tab,
                new() { ["profileID"] = Guest.Id, ["BattleType"] = battleType });
    }
}
