/*
 * Server prompt to rate the game, with the URL to use.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateGameNotification : OutgoingMessage
{
    public override int Type => 30;

    public string Url { get; set; }
}
