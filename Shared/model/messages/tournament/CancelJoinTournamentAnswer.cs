/*
 * Answers the request to withdraw from joining a tournament.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class CancelJoinTournamentAnswer : ConfirmationMessage
{
    /// <summary>
    /// Cancelling came too late because a match was already made.
    /// </summary>
    public const sbyte STATUS_ALREADY_MATCHED = 1;

    public override int Type => MessageTypes.CANCEL_JOIN_TOURNAMENT_ANSWER;
    public override int RequestType => MessageTypes.CANCEL_JOIN_TOURNAMENT_REQUEST;
}
