/*
 * Answers the request to leave skirmish matching; the outcome is in the inherited status.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingRemoveAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.SKIRMISH_MATCHING_REMOVE_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_MATCHING_REMOVE_REQUEST;
}
