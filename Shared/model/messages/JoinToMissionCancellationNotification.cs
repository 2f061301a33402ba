/*
 * Outgoing notice that adds nothing here but its type, 2642.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinToMissionCancellationNotification : OutgoingMessage
{
    public override int Type => 2642;
}
