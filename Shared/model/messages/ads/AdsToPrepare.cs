/*
 * Server message that tells the client to prepare ads, with a time in seconds.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsToPrepare : OutgoingMessage
{
    public AdsToPrepare()
    {
    }

    public AdsToPrepare(int seconds)
    {
        Seconds = seconds;
    }

    public override int Type => MessageTypes.ADS_TO_PREPARE;

    public int Seconds { get; set; }
}
