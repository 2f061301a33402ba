/*
 * Asks to replay a PvE mission without naming it in the message.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReplayPvEMissionRequest : Message
{
    public override int Type => MessageTypes.REPLAY_PVE_MISSION_REQUEST;
}
