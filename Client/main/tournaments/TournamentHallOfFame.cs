/*
 * Asks for the standings of former tournaments each time the page is shown, and fills one row per
 * tournament when the answer arrives. A row hands each league view its list by position, and the
 * league view passes single entries on to its entry views. These fill their labels through Fill
 * and open the rating window on a click.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The best of former tournaments.</summary>
public sealed class GUIMainTournamentHallOfFame : SceneComponent
{
    private const int TitleText = 1870;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    /// <summary>
    /// Created at the first access and then kept, because the prefab and the grid are null until
    /// the template has set them.
    /// </summary>
    private CellList<GUIMainTournamentHallOfFameItem> m_items => field ??= new(m_itemPrefab, m_table);

    public void Show()
    {
        m_header.Text = Texts.Get(TitleText);
        MainUI.Ask<TournamentHallOfFameAnswer>(new TournamentHallOfFameRequest(), MessageWaiterOptions.ShowWaitingWindow, OnHallOfFameAnswerReceived);
    }

    /// <summary>
    /// An answer without standings counts as an empty list.
    /// </summary>
    private void OnHallOfFameAnswerReceived(TournamentHallOfFameAnswer answer) => m_items.Fill(answer.Standings ?? [], (row, standings) => row.Show(standings));
}

/// <summary>One tournament with the best of each league and the best clans.</summary>
public sealed class GUIMainTournamentHallOfFameItem : SceneComponent
{
    private const int TitleText = 2169, ClansText = 1818;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private GUIMainTournamentHallOfFameItemLeaguePlayers[] m_playerLeagues = [];
    [FromTemplate] private GUIMainTournamentHallOfFameItemLeagueClans m_clansLeague = null!;

    public void Show(TourStandings standings)
    {
        SceneObject.SetActive(true);
        m_header.Text = Texts.Format(TitleText, Texts.Get(standings.Name), standings.Dt);
        // View 0 takes the name of league 1 and the list Profiles[0]. A view beyond the end of
        // Profiles gets null and is hidden, while an empty list keeps its league visible with
        // m_nobody switched on.
        foreach (var (index, league) in m_playerLeagues.Index())
            league.Initiate(BattleMenuHelper.GetLeagueName(index + 1), standings.Profiles?.ElementAtOrDefault(index));
        m_clansLeague.Initiate(Texts.Get(ClansText), standings.Clans);
        // Laid out last, once the leagues have been shown or hidden.
        m_table.Reposition();
    }

    public void Hide() => SceneObject.SetActive(false);
}

public sealed class GUIMainTournamentHallOfFameItemLeaguePlayers : HallOfFameLeague<GUIMainTournamentHallOfFameItemPlayer, RatingPublicProfile>;

public sealed class GUIMainTournamentHallOfFameItemLeagueClans : HallOfFameLeague<GUIMainTournamentHallOfFameItemClan, RatingPublicClan>;

public sealed class GUIMainTournamentHallOfFameItemPlayer : HallOfFameEntry<RatingPublicProfile>
{
    [FromTemplate] private UILabel m_name = null!, m_rank = null!;

    /// <summary>
    /// Entry can't be null here, as Initiate stores it first and calls Fill only for an entry that
    /// exists.
    /// </summary>
    protected override void Fill() => (m_name.Text, m_rank.Text) = (Colored(Entry!.Profile), Entry.Profile.Rank.Id.ToString());

    private void OnClick() => GUIMainRatingWindow.Open(Rating, Entry!.Profile);
}

public sealed class GUIMainTournamentHallOfFameItemClan : HallOfFameEntry<RatingPublicClan>
{
    [FromTemplate] private UILabel m_name = null!;

    protected override void Fill() => m_name.Text = Colored(MainUI.NameOf(Entry!.Clan), Entry.Clan.Fraction);

    private void OnClick() => GUIMainRatingWindow.Open(Rating, Entry!.Clan);
}
