/*
 * Shows the tournament mode of the battle page, with the right-hand buttons that belong to it.
 * Showing the panel leads straight to the description, which names the running tournament and the
 * player's league. The description reads the tournament configuration anew at each use and keeps
 * no copy.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The battle page's tournament mode. Of its parts only a short description is open.</summary>
public sealed class GUIMainTournamentPanel : SceneComponent
{
    [field: FromTemplate] public GUIMainTournamentDescription Description { get; private set; } = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        MainUI.Map.RightPanel.ShowTournamentsButtons();
        SelectDescription();
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// Runs both when the panel opens and from the info button. Reaching the description counts as
    /// having noticed the notification, so its mark is cleared here.
    /// </summary>
    public void SelectDescription()
    {
        MainUI.Map.SelectTournamentAction.SetTournamentNotificationActive(false);
        Description.UpdateInfo();
    }

    public void SelectRating() => GUIMainWindowHelper.SayNotOpen();

    public void SelectHallOfFame() => GUIMainWindowHelper.SayNotOpen();
}

/// <summary>Which tournament runs, and when the player's league is matched.</summary>
public sealed class GUIMainTournamentDescription : SceneComponent
{
    private const int TitleText = 1872, NoneText = 30260;

    [FromTemplate] private UILabel m_header = null!;

    /// <summary>
    /// Without league data both dates fall back to the server's present time, so callers get a date
    /// and not null.
    /// </summary>
    public static DateTime DtMatching => CurrentLeagueInfo?.DtMatching ?? Utils.ServerDateTimeNow;
    public static DateTime DtMatchingFinish => CurrentLeagueInfo?.DtMatchingFinish ?? Utils.ServerDateTimeNow;

    /// <summary>In seconds.</summary>
    public static int TimeToNextMatching => MapContext.SecondsToNext(DtMatching, Tournament.Info?.MatchingInterval ?? 0);

    private static TourUserConfiguration Tournament => ClientMainContext.TournamentConfiguration;
    /// <summary>
    /// Null if no tournament runs, if it has no leagues, or if the player's league is not among
    /// them.
    /// </summary>
    private static TourLeagueInfo? CurrentLeagueInfo => Tournament.Info?.Leagues?.GetValueOrDefault(Tournament.LeagueId);

    /// <summary>
    /// A league that was found implies that Info is set, so the second branch can read its name
    /// without a check.
    /// </summary>
    public void UpdateInfo() => m_header.Text = CurrentLeagueInfo == null
        ? Texts.Get(NoneText)
        : Texts.Format(TitleText, Texts.Get(Tournament.Info.Name), BattleMenuHelper.GetLeagueName(Tournament.LeagueId));
}
