/*
 * Signals that a skirmish battle was refused, without giving a reason.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleRefuse : OutgoingMessage
{
    public override int Type => MessageTypes.SKIRMISH_BATTLE_REFUSE;
}
