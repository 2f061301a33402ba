/*
 * Tells of a tournament prize: the league, the place reached and what was won.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentPrizeNotification : OutgoingMessage
{
    public override int Type => MessageTypes.TOURNAMENT_PRIZE_NOTIFICATION;

    public int Name { get; set; }
    public int LeagueId { get; set; }
    public int Position { get; set; }
    public int Gold { get; set; }
    public int Tokens { get; set; }
    /// <summary>
    /// In text the medal is given by its id.
    /// </summary>
    [Text(TextKind.Id)] public MedalType Medal { get; set; }
    public int Points { get; set; }
}
