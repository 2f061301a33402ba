using com.stonecrow.vyr.messages.ratings;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The best of former tournaments.</summary>
public sealed class GUIMainTournamentHallOfFame : SceneComponent
{
    private const int TitleText = 1870;

    private readonly List<GUIMainTournamentHallOfFameItem> m_items = [];

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    public void Show()
    {
        m_header.Text = Texts.Get(TitleText);
        MainUI.Ask<TournamentHallOfFameAnswer>(new TournamentHallOfFameRequest(), MessageWaiterOptions.ShowWaitingWindow, OnHallOfFameAnswerReceived);
    }

    private void OnHallOfFameAnswerReceived(TournamentHallOfFameAnswer answer)
    {
        m_items.ForEach(item => item.Hide());
        foreach (var (index, standings) in (answer.Standings ?? []).Index())
        {
            if (index == m_items.Count)
                m_items.Add(LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!.GetComponent<GUIMainTournamentHallOfFameItem>()!);
            m_items[index].Show(standings);
        }
        m_table.Reposition();
    }
}

/// <summary>One tournament with the two best of each league and the best clans.</summary>
public sealed class GUIMainTournamentHallOfFameItem : SceneComponent
{
    private const int TitleText = 2169, ClansText = 1818, BestOfLeague = 2;

    [FromTemplate] private UILabel m_header = null!;

    /// <summary>Of the leagues, and last that of the clans.</summary>
    [FromTemplate] private UILabel[] m_headers = [];
    [FromTemplate] private GUIMainTournamentHallOfFameItemPlayer[] m_players = [];
    [FromTemplate] private GUIMainTournamentHallOfFameItemClan[] m_clans = [];

    public void Show(TourStandings standings)
    {
        SceneObject.SetActive(true);
        m_header.Text = Texts.Format(TitleText, Texts.Get(standings.Name), standings.Dt);
        foreach (var (index, header) in m_headers.Index())
            header.Text = index == m_headers.Length - 1 ? Texts.Get(ClansText) : BattleMenuHelper.GetLeagueName(index + 1);
        foreach (var (index, player) in m_players.Index())
            player.Inititate(standings.Profiles?.ElementAtOrDefault(index / BestOfLeague)?.ElementAtOrDefault(index % BestOfLeague));
        foreach (var (index, clan) in m_clans.Index())
            clan.Initiate(standings.Clans?.ElementAtOrDefault(index));
    }

    public void Hide() => SceneObject.SetActive(false);
}

public sealed class GUIMainTournamentHallOfFameItemPlayer : SceneComponent
{
    private const int Rating = 7;

    [FromTemplate] private UILabel m_name = null!, m_rank = null!;
    private PublicProfile? m_profile;

    /// <summary>In the colour of the faction.</summary>
    public static string Colored(string name, Fraction fraction) => $"[{(fraction.Id == Fraction.CONFEDERATION_ID ? "60c4da" : "d08466")}]{name}[-]";

    public void Inititate(RatingPublicProfile? entry)
    {
        SceneObject.SetActive(entry != null);
        m_profile = entry?.Profile;
        if (m_profile != null)
            (m_name.Text, m_rank.Text) = (Colored(MainUI.NameOf(m_profile), m_profile.Fraction), m_profile.Rank.Id.ToString());
    }

    public void OnClick() => GUIMainRatingWindow.Open(Rating, m_profile!);
}

public sealed class GUIMainTournamentHallOfFameItemClan : SceneComponent
{
    private const int Rating = 7;

    [FromTemplate] private UILabel m_name = null!;
    private PublicClan? m_clan;

    public void Initiate(RatingPublicClan? entry)
    {
        SceneObject.SetActive(entry != null);
        m_clan = entry?.Clan;
        if (m_clan != null)
            m_name.Text = GUIMainTournamentHallOfFameItemPlayer.Colored(MainUI.NameOf(m_clan), m_clan.Fraction);
    }

    public void OnClick() => GUIMainRatingWindow.Open(Rating, m_clan!);
}
