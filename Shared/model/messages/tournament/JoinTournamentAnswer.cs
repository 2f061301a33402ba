/*
 * Answers the request to join a tournament, with the outcome in the inherited status.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class JoinTournamentAnswer : ConfirmationMessage
{
    /// <summary>
    /// Each refusal has its own number, for example 5 for a level that is too low, so no two may
    /// share one.
    /// </summary>
    public const sbyte STATUS_NO_VALID_TOURNAMENT = 1;
    public const sbyte STATUS_MATCHING_ENDED = 2;
    public const sbyte STATUS_TOO_OLD_LOGIC = 3;
    public const sbyte STATUS_ALL_BATTLES_PLAYED = 4;
    public const sbyte STATUS_LEVEL_TOO_LOW = 5;
    public const sbyte STATUS_WINRATIO_TOO_LOW = 6;
    public const sbyte STATUS_PROHIBITED = 7;

    public override int Type => MessageTypes.JOIN_TOURNAMENT_ANSWER;
    public override int RequestType => MessageTypes.JOIN_TOURNAMENT_REQUEST;
}
