/*
 * Asks to cancel a pending mission join; the message type alone carries the request.
 */
namespace com.stonecrow.vyr.messages;

public partial class CancelJoinToMissionRequest : Message
{
    public override int Type => MessageTypes.CANCEL_JOIN_MISSION_REQUEST;
}
