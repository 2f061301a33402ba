/*
 * Shows the players and the clans of the running tournament in two lists of the same kind. Show
 * sends the request, and the answer's entries are turned by TournamentPlace.Of into a common
 * record, so that one list class and one row class serve both. The record carries the action that
 * a click on its row runs. Places are numbered by position, so the order of the answer decides
 * them.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The players and clans of the tournament that is running.</summary>
public sealed class GUIMainTournamentRatingTop : SceneComponent
{
    private const int TitleText = 1817;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainTournamentRatingList m_players = null!, m_clans = null!;

    public void Show()
    {
        m_header.Text = Texts.Get(TitleText);
        MainUI.Ask<TournamentStandingsAnswer>(new TournamentStandingsRequest(), MessageWaiterOptions.ShowWaitingWindow, OnStandingsAnswerReceived);
    }

    private void OnStandingsAnswerReceived(TournamentStandingsAnswer answer)
    {
        // The leagues are strung together in the order of the answer: if the first has 30 players,
        // the first of the second league gets place 31. Missing standings give an empty list. The
        // cast picks the overload for players, as a bare null would fit the one for clans as well.
        m_players.Show("玩家排行榜", () => GUIMainRatingWindow.Open(TournamentPlace.PlayerRating, (PublicProfile?)null), [.. (answer.Standings?.Profiles ?? []).SelectMany(league => league).Select(TournamentPlace.Of)]);
        m_clans.Show("战队排行榜", () => GUIMainRatingWindow.Open(TournamentPlace.ClanRating, (PublicClan?)null), [.. (answer.Standings?.Clans ?? []).Select(TournamentPlace.Of)]);
    }
}

/// <summary>A player or a clan, as a row shows it.</summary>
/// <param name="Rank">Empty for a clan.</param>
/// <param name="Open">Shows it among all others in the ratings.</param>
public sealed record TournamentPlace(string Name, Fraction Fraction, string Rank, bool HasPremium, long Points, Action Open)
{
    /// <summary>
    /// Categories for GUIMainRatingWindow.Open, used by the rows and by the buttons above them
    /// alike, so that both lead to the same rating.
    /// </summary>
    public const int PlayerRating = 11, ClanRating = 14;

    public static TournamentPlace Of(RatingPublicProfile entry) => new(MainUI.NameOf(entry.Profile), entry.Profile.Fraction, entry.Profile.Rank.Id.ToString(),
        entry.Profile.ShowPremium, entry.Value, () => GUIMainRatingWindow.Open(PlayerRating, entry.Profile));

    /// <summary>
    /// With false for premium the row keeps its premium mark hidden.
    /// </summary>
    public static TournamentPlace Of(RatingPublicClan entry) =>
        new(MainUI.NameOf(entry.Clan), entry.Clan.Fraction, "", false, entry.Value, () => GUIMainRatingWindow.Open(ClanRating, entry.Clan));
}

/// <summary>The first fifty places, as far as they are taken.</summary>
public sealed class GUIMainTournamentRatingList : SceneComponent
{
    private const int Places = 50, FullRatingText = 1655;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private GUIMainActionButton m_toRating = null!;

    /// <summary>
    /// Created at the first Show, when the template has already set the prefab and the grid.
    /// </summary>
    private CellList<GUIMainTournamentRatingListItem> m_items => field ??= new(m_itemPrefab, m_table);

    /// <param name="toRating">Leads to everybody, of all leagues.</param>
    public void Show(string header, Action toRating, List<TournamentPlace> places)
    {
        m_toRating.SetText(0, Texts.Get(FullRatingText));
        m_toRating.Show(toRating);
        m_header.Text = FixedTexts.Get(header);
        // Take accepts a shorter list as it is. Index counts from 0, so the first row gets place 1
        // and the last one 50 at most.
        m_items.Fill(places.Take(Places).Index(), (row, entry) => row.Initiate(entry.Index + 1, entry.Item));
    }
}

public sealed class GUIMainTournamentRatingListItem : SceneComponent
{
    [FromTemplate] private UILabel m_place = null!, m_name = null!, m_lvl = null!, m_points = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private SceneObject m_premium = null!;

    /// <summary>Names of the Confederation, and of others.</summary>
    [FromTemplate] private Color[] m_colors = [];

    private Action? m_toRating;

    public void Initiate(int place, TournamentPlace entry)
    {
        (m_place.Text, m_name.Text, m_lvl.Text, m_points.Text) = (place + ".", entry.Name, entry.Rank, entry.Points.ToString());
        // The template must supply at least two colours, 0 for the Confederation and 1 for all
        // others, or the index is out of range.
        m_name.Color = m_colors[entry.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_flag.SpriteName = ClientContext.GetCountryFlag(entry.Fraction);
        m_premium.SetActive(entry.HasPremium);
        // Overwritten on each call, so that a click opens the entry the row shows now.
        m_toRating = entry.Open;
    }

    public void OnClick() => m_toRating?.Invoke();
}
