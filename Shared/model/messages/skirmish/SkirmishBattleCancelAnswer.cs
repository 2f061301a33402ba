/*
 * Answers SkirmishBattleCancelRequest; its one code refuses because the battle is already matched.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancelAnswer : ConfirmationMessage
{
    public const sbyte STATUS_ALREADY_MATCHED = 1;

    public override int Type => MessageTypes.SKIRMISH_BATTLE_CANCEL_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_BATTLE_CANCEL_REQUEST;
}
