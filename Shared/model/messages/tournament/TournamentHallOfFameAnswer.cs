/*
 * Answers the hall of fame request with a list of tournament standings.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentHallOfFameAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.TOURNAMENT_HALL_OF_FAME_ANSWER;
    public override int RequestType => MessageTypes.TOURNAMENT_HALL_OF_FAME_REQUEST;

    /// <summary>
    /// In text the list is given by its size.
    /// </summary>
    [Text(TextKind.Size)] public List<TourStandings> Standings { get; set; }
}
