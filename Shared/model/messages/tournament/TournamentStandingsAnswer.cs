/*
 * Answers the tournament standings request with one standings object or a refusal.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentStandingsAnswer : ConfirmationMessage
{
    /// <summary>
    /// Says that the wanted page of the standings does not exist.
    /// </summary>
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;

    public override int Type => MessageTypes.TOURNAMENT_STANDINGS_ANSWER;
    public override int RequestType => MessageTypes.TOURNAMENT_STANDINGS_REQUEST;

    public TourStandings Standings { get; set; }
}
