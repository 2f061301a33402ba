/*
 * Drives the buttons that switch the battle page between campaign, PvP, tournaments and
 * cooperative play. The base class handles the press, the dimming and the first-win flag, and each
 * mode supplies IsOpen and Open. EventModeAction adds an unread mark for modes with changing
 * events, by comparing the current event's id with the one stored in Preferences. Whoever shows
 * the event calls MarkSeen, which stores the id and refreshes both the button's mark and the
 * notice on the battle tab.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The button of one mode of the battle page. While its mode is closed it is dimmed, and a press says why.</summary>
public abstract class BattleModeAction : SceneComponent
{
    private const float ClosedAlpha = 0.3f;

    [FromTemplate] private protected UISprite m_icon = null!;
    [FromTemplate(Optional = true)] private UISprite? m_flagSprite;
    [FromTemplate(Optional = true)] private SceneObject? m_flagEffect;

    public UIToggle Toggle => GetComponent<UIToggle>()!;

    protected abstract bool IsOpen { get; }

    /// <summary>
    /// IsOpen is asked again at the press, so the outcome does not hang on how the button was last
    /// drawn.
    /// </summary>
    public void OnClick()
    {
        if (IsOpen)
            Open(MainUI.Map);
        else
            SayWhyClosed();
    }

    public virtual void UpdateAvailability()
    {
        m_icon.Alpha = IsOpen ? 1 : ClosedAlpha;
        Toggle.Enabled = IsOpen;
        // Both parts are optional in the template, and the effect is set up only where a button
        // has the two of them.
        if (m_flagSprite != null && m_flagEffect != null)
            MapContext.ShowFirstWin(m_flagSprite, m_flagEffect);
        // Comes after ShowFirstWin, so that this line has the last word: the flag needs an open
        // mode as well as a bonus.
        m_flagSprite.SetActive(IsOpen && MapContext.HasFirstWinBonus);
    }

    protected abstract void Open(GUIMainStrategicMapWindow page);

    /// <summary>
    /// The default reason is the one for PvP. Modes that close for other reasons override it.
    /// </summary>
    protected virtual void SayWhyClosed() => MainUI.Hint(Texts.Get(MapContext.PvpClosedText));

    protected override void OnEnabled()
    {
        // While IsWarm is set the look stays as it is, until UpdateAvailability is called from
        // elsewhere.
        if (!ClientMainContext.IsWarm)
            UpdateAvailability();
    }
}

/// <summary>The campaign of the player's faction, under its emblem.</summary>
public sealed class GUIMainBattleSelectPVEAction : BattleModeAction
{
    /// <summary>
    /// Constantly open, so this button is not dimmed and a press does not reach SayWhyClosed.
    /// </summary>
    protected override bool IsOpen => true;

    public override void UpdateAvailability()
    {
        base.UpdateAvailability();
        // Any faction other than the Confederation gets the second emblem.
        m_icon.SpriteName = MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? "ico_conf_battles" : "ico_ref_battles";
    }

    protected override void Open(GUIMainStrategicMapWindow page) => page.ChangeToPve();
}

public sealed class GUIMainBattleSelectPVPAction : BattleModeAction
{
    protected override bool IsOpen => GUIMainStrategicMapWindow.IsPvpAvailable;

    protected override void Open(GUIMainStrategicMapWindow page) => page.ChangeToPvp();
}

/// <summary>A mode for ranks with a league, whose events change: it is marked until the player has seen the current one.</summary>
public abstract class EventModeAction(string seenKey, int closedText) : BattleModeAction
{
    [FromTemplate] private SceneObject m_indicatorUnread = null!;

    public abstract bool HasNews { get; }

    protected abstract int? EventId { get; }

    /// <summary>
    /// Stores the current id, or 0 when no event runs, and then redraws the mark. With 7 stored and
    /// event 8 running the event is unseen; after this call 8 meets 8 and it counts as seen.
    /// </summary>
    public void MarkSeen()
    {
        Preferences.SetInt(seenKey, EventId ?? 0);
        Preferences.Save();
        UpdateMark();
    }

    /// <summary>
    /// Without an event there is nothing to see, so a null id is not unseen, whatever is stored.
    /// </summary>
    protected static bool IsUnseen(string key, int? eventId) => eventId != null && Preferences.GetInt(key) != eventId;

    /// <summary>
    /// Refreshes the button and the tab together, so that the tab's notice does not lag behind the
    /// mark.
    /// </summary>
    protected void UpdateMark()
    {
        m_indicatorUnread.SetActive(HasNews);
        MainUI.Map.BattleTab.UpdateAvailabilityNotification();
    }

    protected override void SayWhyClosed()
    {
        // Takes the first rank in list order that has a league. If the player's rank id is lower,
        // the hint names that rank; otherwise rank is not the obstacle and the general message is
        // shown.
        if (ClientMainContext.Ranks.Find(static rank => rank.League != 0) is { } first && first.Id > MainUI.Player.Rank.Id)
            MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(closedText, Texts.Expand(first.Str)), first);
        else
            GUIMainWindowHelper.SayNotOpen();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Sets the mark directly instead of through UpdateMark, so enabling the button does not
        // refresh the tab. While IsWarm is set, HasNews is not even evaluated.
        m_indicatorUnread.SetActive(!ClientMainContext.IsWarm && HasNews);
    }
}

public sealed class GUIMainBattleSelectTournamentsAction() : EventModeAction(SeenKey, ClosedText)
{
    private const string SeenKey = "LastTournamentId";
    private const int ClosedText = 1982;

    public static bool IsTournamentsActionAvailable => ClientMainContext.TournamentConfiguration is { LeagueId: not 0 };
    /// <summary>
    /// Availability is tested first, which also guards the read of Info against a missing
    /// configuration.
    /// </summary>
    public static bool IsNewTournamentAvailable => IsTournamentsActionAvailable && IsUnseen(SeenKey, ClientMainContext.TournamentConfiguration.Info?.Id);

    public bool TournamentNotificationActive { get; private set; }
    /// <summary>
    /// Two causes share one mark: an event not yet seen, and a notification switched on from
    /// outside. MarkSeen settles only the first.
    /// </summary>
    public override bool HasNews => IsNewTournamentAvailable || TournamentNotificationActive;

    protected override bool IsOpen => IsTournamentsActionAvailable;
    protected override int? EventId => ClientMainContext.TournamentConfiguration.Info?.Id;

    public void UpdateNewTournamentNotificationMark() => UpdateMark();

    public void SetTournamentNotificationActive(bool active)
    {
        TournamentNotificationActive = active;
        UpdateMark();
    }

    protected override void Open(GUIMainStrategicMapWindow page) => page.ChangeToTournaments();
}

public sealed class GUIMainBattleSelectCooperativeAction() : EventModeAction(SeenKey, ClosedText)
{
    private const string SeenKey = "LastSkirmishId";
    private const int ClosedText = 1970;

    /// <summary>
    /// Goes by the league of the active profile's rank, whereas tournaments go by the league in
    /// their configuration. Without a profile it is false.
    /// </summary>
    public static bool IsSkirmishActionAvailable => ClientContext.ActiveProfile is { Profile.Rank.League: not 0 };
    public static bool IsNewSkirmishAvailable => IsSkirmishActionAvailable && IsUnseen(SeenKey, ClientMainContext.SkirmishUserConfiguration.Info?.Id);

    public override bool HasNews => IsNewSkirmishAvailable;

    protected override bool IsOpen => IsSkirmishActionAvailable;
    protected override int? EventId => ClientMainContext.SkirmishUserConfiguration.Info?.Id;

    public void UpdateNewSkirmishNotificationMark() => UpdateMark();

    protected override void Open(GUIMainStrategicMapWindow page) => page.ChangeToCooperative();
}
