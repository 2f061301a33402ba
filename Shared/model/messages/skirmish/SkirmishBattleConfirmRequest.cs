/*
 * Replies to a skirmish battle with Confirm, false when unset.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleConfirmRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_BATTLE_CONFIRM_REQUEST;

    public bool Confirm { get; set; }
}
