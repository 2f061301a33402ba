/*
 * Gives a player's view of a tournament: the tournament, the player's standing and the clan's,
 * with the league and the points for the next win.
 */
using com.stonecrow.vyr.entities.tournament;

namespace com.stonecrow.vyr.entities;

public partial class TourUserConfiguration : PlainRecord
{
    /// <summary>
    /// The presets are numbered from 0 to 5, and 0, which is also an unset integer, stands for all
    /// boosts.
    /// </summary>
    public const int BOOST_PRESET_ALL = 0;
    public const int BOOST_PRESET_NO_BOOSTS = 1;
    public const int BOOST_PRESET_MAX_5 = 2;
    public const int BOOST_PRESET_MAX_10 = 3;
    public const int BOOST_PRESET_ONLY_BLUE = 4;
    public const int BOOST_PRESET_NO_GOLDEN = 5;
    public const int BOOST_PRESET_COUNT = 3;
    public const int BOOST_PRESET_NAME_STR_FIRST = 1623;

    public TourInfo Info { get; set; }
    public TourProfile Profile { get; set; }
    public TourClan Clan { get; set; }
    public int PointsForNextWin { get; set; }
    public int LeagueId { get; set; }
    public int StandingsSize { get; set; }
    public int WinratioMin { get; set; }
    public string Hint { get; set; }
}
