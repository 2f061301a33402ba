/*
 * Signals a skirmish battle's cancellation, unlike SkirmishBattleCancelRequest, which asks for
 * one.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancel : OutgoingMessage
{
    public override int Type => MessageTypes.SKIRMISH_BATTLE_CANCEL;
}
