/*
 * Asks for the tournament standings, declaring no page number.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentStandingsRequest : Message
{
    public override int Type => MessageTypes.TOURNAMENT_STANDINGS_REQUEST;
}
