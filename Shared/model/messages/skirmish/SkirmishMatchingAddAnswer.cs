/*
 * Answers a request to join skirmish matching.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingAddAnswer : ConfirmationMessage
{
    /// <summary>
    /// Value 1 here, but 6 in SkirmishBattleInviteAnswer under the same name.
    /// </summary>
    public const sbyte STATUS_CANT_RECEIVE_TODAY = 1;
    public const sbyte STATUS_RANK_TOO_LOW = 2;

    public override int Type => MessageTypes.SKIRMISH_MATCHING_ADD_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_MATCHING_ADD_REQUEST;
}
