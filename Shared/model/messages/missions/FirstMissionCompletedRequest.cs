namespace com.stonecrow.vyr.messages.missions;

public partial class FirstMissionCompletedRequest : Message
{
    public override int Type => 2590;

    public int MissionId { get; set; } = -1;
}
