using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentEndNotification : OutgoingMessage
{
    public override int Type => 2200;

    public DateTime DtNext { get; set; }
    public TourStandings Standings { get; set; }
}
