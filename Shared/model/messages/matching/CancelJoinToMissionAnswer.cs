/*
 * Answers CancelJoinToMissionRequest, using one declared status code for a cancel that arrives
 * after matching has completed.
 */
namespace com.stonecrow.vyr.messages;

public partial class CancelJoinToMissionAnswer : ConfirmationMessage
{
    public const sbyte STATUS_ALREADY_MATCHED = 1;

    public override int Type => MessageTypes.CANCEL_JOIN_MISSION_ANSWER;
    public override int RequestType => MessageTypes.CANCEL_JOIN_MISSION_REQUEST;
}
