/*
 * Lists skirmish results as pairs of players, grouped in one inner list per group, beside the
 * league ids.
 */
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.entities;

[TextFields(nameof(Name))]
public partial class SkirmishStandings : PlainRecord
{
    public int Name { get; set; }
    public string Dt { get; set; }
    public List<int> LeagueIds { get; set; }
    public List<List<SkirmishProfile>> Profiles { get; set; }
}
