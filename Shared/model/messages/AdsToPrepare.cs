/*
 * Announces ads to prepare, with a time given in whole Seconds.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsToPrepare : OutgoingMessage
{
    public override int Type => 2413;

    public int Seconds { get; set; }
}
