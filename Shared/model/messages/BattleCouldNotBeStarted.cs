/*
 * Reports that a battle could not start, with a textual Reason.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleCouldNotBeStarted : OutgoingMessage
{
    public override int Type => 5081;

    public string Reason { get; set; }
}
