using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentInfoAnswer : ConfirmationMessage
{
    public override int Type => 2203;

    public TourUserConfiguration Configuration { get; set; }
}
