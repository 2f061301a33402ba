/*
 * Asks for tournament info, with no tournament or user named.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentInfoRequest : Message
{
    public override int Type => MessageTypes.TOURNAMENT_INFO_REQUEST;
}
