/*
 * Turns the ratings of players and clans into rows of a list. Each of the two lists converts its
 * own kind of rating to TopEntry, and TopList.Fill binds the entries to TopListItem rows. The
 * result tells the caller whether there are rows, which decides, for example, whether a link to
 * the rating is offered.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A player or a clan in a top list. Clans have no rank.</summary>
public sealed record TopEntry(int Id, int Place, string Name, Fraction Fraction, long Points, int? Rank = null, bool IsPremium = false);

/// <summary>The best of a turn, and below them the player's own row where it isn't among them.</summary>
public abstract class TopList : SceneComponent
{
    [FromTemplate] private SceneObject m_itemTemplate = null!;
    [FromTemplate] private UITable m_table = null!;

    /// <summary>
    /// Made on first use, because the template and the table are instance fields that an
    /// initializer couldn't read.
    /// </summary>
    private CellList<TopListItem> m_items => field ??= new(m_itemTemplate, m_table);

    /// <summary>Whether there is anything to show.</summary>
    protected bool Fill(List<TopEntry> entries, TopEntry? own)
    {
        SceneObject.SetActive(entries.Count > 0);
        // The own row is added only below a list that isn't empty, with points other than 0, and
        // when its id isn't there yet. Ten entries and an own place of 57 give an eleventh row
        // that still says 57. The passed list itself grows, so callers hand over a fresh one.
        if (entries.Count > 0 && own is { Points: not 0 } && !entries.Exists(entry => entry.Id == own.Id))
            entries.Add(own);
        m_items.Fill(entries, (row, entry) => row.Initiate(entry, entry.Id == own?.Id));
        return entries.Count > 0;
    }
}

public sealed class GUIMainStrategicMapWwRegionInfoPlayersListReconstructor : TopList
{
    /// <summary>
    /// Places are counted from the order of the input, index 0 being place 1, so it has to arrive
    /// best first. A null list counts as empty.
    /// </summary>
    public bool Initiate(List<RatingPublicProfile>? top) => Fill(
        [.. (top ?? []).Select(static (entry, index) => EntryOf(entry.Profile, entry.Value, index + 1))],
        EntryOf(MainUI.Player, MapContext.War.ScoreProfile, MapContext.War.PositionProfile));

    private static TopEntry EntryOf(PublicProfile player, int points, int place) =>
        new(player.Id, place, MainUI.NameOf(player), player.Fraction, points, player.Rank.Id, player.ShowPremium);
}

public sealed class GUIMainStrategicMapWwRegionInfoClansListReconstructor : TopList
{
    /// <summary>
    /// Score and place come from the caller; passing 0 as the score keeps the own clan from being
    /// added. Without a clan there is no own entry.
    /// </summary>
    public bool Initiate(List<RatingPublicClan>? top, int myScore, int myPlace) => Fill(
        [.. (top ?? []).Select(static (entry, index) => EntryOf(entry.Clan, entry.Value, index + 1))],
        MainUI.Player.Clan is { } own ? EntryOf(own, myScore, myPlace) : null);

    private static TopEntry EntryOf(PublicClan clan, long points, int place) => new(clan.Id, place, MainUI.NameOf(clan), clan.Fraction, points);
}

public abstract class TopListItem : SceneComponent
{
    [FromTemplate] private UILabel m_labelPlace = null!, m_labelName = null!, m_labelLevel = null!, m_labelPoints = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private SceneObject m_iconPremium = null!, m_own = null!;
    [FromTemplate] private Color[] m_colors = [];

    /// <summary>
    /// A clan's Rank is null, which leaves the level label blank.
    /// </summary>
    public void Initiate(TopEntry entry, bool isOwn)
    {
        (m_labelPlace.Text, m_labelName.Text, m_labelLevel.Text, m_labelPoints.Text) = ($"{entry.Place}", entry.Name, $"{entry.Rank}", $"{entry.Points}");
        // m_colors needs two entries: the first for the Confederation, the second for any other
        // faction.
        m_labelName.Color = m_colors[entry.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_flag.SpriteName = ClientContext.GetCountryFlag(entry.Fraction);
        m_iconPremium.SetActive(entry.IsPremium);
        m_own.SetActive(isOwn);
    }
}

public sealed class GUIMainStrategicMapWwRegionInfoPlayersListItem : TopListItem;

public sealed class GUIMainStrategicMapWwRegionInfoClansListItem : TopListItem;
