/*
 * Outgoing notice, type 2659, that carries a start time.
 */
namespace com.stonecrow.vyr.messages;

public partial class MatchingIsFinished : OutgoingMessage
{
    public override int Type => 2659;

    public DateTime Start { get; set; }
}
