using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentHallOfFameAnswer : ConfirmationMessage
{
    public override int Type => 2207;

    public List<TourStandings> Standings { get; set; }
}
