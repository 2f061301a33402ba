/*
 * Asks to join a tournament without saying which one.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class JoinTournamentRequest : Message
{
    public override int Type => MessageTypes.JOIN_TOURNAMENT_REQUEST;
}
