/*
 * Asks for the tournament hall of fame, without a range.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentHallOfFameRequest : Message
{
    public override int Type => MessageTypes.TOURNAMENT_HALL_OF_FAME_REQUEST;
}
