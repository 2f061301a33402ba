/*
 * Records the outcome of a mission, with the hard results kept apart from the others in narrower
 * types: XpHard is a short and ends at 32767.
 */
namespace com.stonecrow.vyr.entities;

public partial class FinishedMission : Entity
{
    public override int EntityType => EntityTypes.FINISHED_MISSION;

    public MissionDescription Mission { get; set; }
    public int Stars { get; set; }
    public sbyte StarsHard { get; set; }
    public sbyte Difficulty { get; set; }
    public int Xp { get; set; }
    public short XpHard { get; set; }
    public DateTime Date { get; set; }
    public bool[] Objectives { get; set; }
}
