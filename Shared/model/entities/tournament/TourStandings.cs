/*
 * Lists the standings of players, in nested lists beside the league ids, and of clans in one flat
 * list.
 */
namespace com.stonecrow.vyr.entities;

[TextFields(nameof(Name))]
public partial class TourStandings : PlainRecord
{
    public int Name { get; set; }
    public string Dt { get; set; }
    public List<int> LeagueIds { get; set; }
    public List<List<RatingPublicProfile>> Profiles { get; set; }
    public List<RatingPublicClan> Clans { get; set; }
}
