/*
 * Reports completion of the first mission by id.
 */
namespace com.stonecrow.vyr.messages.missions;

public partial class FirstMissionCompletedRequest : Message
{
    public override int Type => MessageTypes.FIRST_MISSION_COMPLETED_REQUEST;

    /// <summary>
    /// Starts at -1, so an unfilled id differs from mission 0.
    /// </summary>
    public int MissionId { get; set; } = -1;
}
