/*
 * Answers the tournament info request with a user's tournament configuration beside the inherited
 * status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentInfoAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.TOURNAMENT_INFO_ANSWER;
    public override int RequestType => MessageTypes.TOURNAMENT_INFO_REQUEST;

    public TourUserConfiguration Configuration { get; set; }
}
