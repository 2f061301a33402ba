/*
 * Signals a profile level event by its type code alone.
 */
namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileLevelNotification : OutgoingMessage
{
    public override int Type => MessageTypes.PROFILE_LEVEL_NOTIFICATION;
}
