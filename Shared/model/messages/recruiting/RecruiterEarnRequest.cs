/*
 * Starts the earn exchange answered by RecruiterEarnAnswer; declares no fields.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruiterEarnRequest : Message
{
    public override int Type => MessageTypes.RECRUITER_EARN_REQUEST;
}
