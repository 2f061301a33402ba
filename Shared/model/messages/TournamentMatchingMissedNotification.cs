/*
 * Server notice of a missed tournament matching, flagging whether it was the last.
 */
namespace com.stonecrow.vyr.messages;

public partial class TournamentMatchingMissedNotification : OutgoingMessage
{
    public override int Type => 2650;

    public bool LastMatching { get; set; }
}
