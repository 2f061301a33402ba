using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.missions;

public partial class MissionResultNotification : OutgoingMessage
{
    public override int Type => 2550;

    public MissionResult Result { get; set; }
}
