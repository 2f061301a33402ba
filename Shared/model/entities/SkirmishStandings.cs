/*
 * Carries skirmish standings as lists of profiles within an outer list, with league ids kept
 * separately.
 */
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.entities;

public partial class SkirmishStandings : StoneCrowSerializable
{
    public string Dt { get; set; }
    public List<int> LeagueIds { get; set; }
    public int Name { get; set; }
    public List<List<SkirmishProfile>> Profiles { get; set; }
}
