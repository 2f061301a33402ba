/*
 * Prompts for a rating of the game and carries a URL.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateGameNotification : OutgoingMessage
{
    /// <summary>
    /// Leaves the URL null until it is set.
    /// </summary>
    public RateGameNotification()
    {
    }

    public RateGameNotification(string url)
    {
        Url = url;
    }

    public override int Type => MessageTypes.RATE_GAME_NOTIFICATION;

    public string Url { get; set; }
}
