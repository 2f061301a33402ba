/*
 * Tells the receiver that a tournament matching round was missed, linked by RequestType to the
 * tournament join request.
 */
namespace com.stonecrow.vyr.messages;

public partial class TournamentMatchingMissedNotification : OutgoingMessage
{
    /// <summary>
    /// Leaves LastMatching false, the same as passing false explicitly.
    /// </summary>
    public TournamentMatchingMissedNotification()
    {
    }

    public TournamentMatchingMissedNotification(bool lastMatching)
    {
        LastMatching = lastMatching;
    }

    public override int Type => MessageTypes.TOURNAMENT_MATCHING_MISSED;
    public override int RequestType => MessageTypes.JOIN_TOURNAMENT_REQUEST;

    public bool LastMatching { get; set; }
}
