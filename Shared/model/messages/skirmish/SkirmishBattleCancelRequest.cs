/*
 * Asks to cancel a skirmish battle, answered by SkirmishBattleCancelAnswer.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancelRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_BATTLE_CANCEL_REQUEST;
}
