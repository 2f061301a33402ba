/*
 * Describes a skirmish: its finish and next dates, its mission and its leagues, looked up by
 * number.
 */
namespace com.stonecrow.vyr.entities.skirmish;

public partial class SkirmishInfo : Entity
{
    /// <summary>
    /// The constant is SKIRMISH, without the Info of the class name.
    /// </summary>
    public override int EntityType => EntityTypes.SKIRMISH;

    public DateTime DtFinish { get; set; }
    public DateTime DtNext { get; set; }
    public int Name { get; set; }
    public OrderedDictionary<int, SkirmishLeagueInfo> Leagues { get; set; }
    public MissionDescription Mission { get; set; }
    public List<string> Icons { get; set; }
}
