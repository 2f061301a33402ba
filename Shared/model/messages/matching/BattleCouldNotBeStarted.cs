/*
 * Reports that a battle failed to start, giving the cause as text in Reason.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleCouldNotBeStarted : OutgoingMessage
{
    public override int Type => MessageTypes.BATTLE_COULD_NOT_BE_STARTED;

    public string Reason { get; set; }
}
