using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentStandingsAnswer : ConfirmationMessage
{
    public override int Type => 2205;

    public TourStandings Standings { get; set; }
}
