/*
 * Asks to withdraw from joining a tournament, without naming it.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class CancelJoinTournamentRequest : Message
{
    public override int Type => MessageTypes.CANCEL_JOIN_TOURNAMENT_REQUEST;
}
