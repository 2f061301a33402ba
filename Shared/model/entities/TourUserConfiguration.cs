/*
 * Gives a user's view of a tournament: its info, the user's clan and profile entries, league,
 * points for the next win and entry limits.
 */
using com.stonecrow.vyr.entities.tournament;

namespace com.stonecrow.vyr.entities;

public partial class TourUserConfiguration : StoneCrowSerializable
{
    public TourClan Clan { get; set; }
    public string Hint { get; set; }
    public TourInfo Info { get; set; }
    public int LeagueId { get; set; }
    public int PointsForNextWin { get; set; }
    public TourProfile Profile { get; set; }
    public int StandingsSize { get; set; }
    public int WinratioMin { get; set; }
}
