/*
 * Announces a cancelled mission join by its type alone, with no payload of its own.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToMissionCancellationNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CANCEL_JOIN_MISSION_NOTIFICATION;
}
