/*
 * Carries tournament standings: one flat list of clans, but profiles as lists within a list.
 */
namespace com.stonecrow.vyr.entities;

public partial class TourStandings : StoneCrowSerializable
{
    public List<RatingPublicClan> Clans { get; set; }
    public string Dt { get; set; }
    public List<int> LeagueIds { get; set; }
    public int Name { get; set; }
    public List<List<RatingPublicProfile>> Profiles { get; set; }
}
