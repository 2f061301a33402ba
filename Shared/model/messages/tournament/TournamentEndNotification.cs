/*
 * Announces a tournament's end with its standings and a next date.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentEndNotification : OutgoingMessage
{
    public override int Type => MessageTypes.TOURNAMENT_END_NOTIFICATION;

    public TourStandings Standings { get; set; }
    public DateTime DtNext { get; set; }
}
