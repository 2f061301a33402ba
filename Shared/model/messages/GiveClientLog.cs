/*
 * Asks for the client's log, naming the Investigator and passing Data.
 */
namespace com.stonecrow.vyr.messages;

public partial class GiveClientLog : OutgoingMessage
{
    public override int Type => 105;

    public string Data { get; set; }
    public string Investigator { get; set; }
}
