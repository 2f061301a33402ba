/*
 * Tells of a clan's tournament prize: its place, a medal and gold.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentClanPrizeNotification : OutgoingMessage
{
    public override int Type => MessageTypes.TOURNAMENT_CLAN_PRIZE_NOTIFICATION;

    public int Name { get; set; }
    public int Position { get; set; }
    /// <summary>
    /// In text the medal is given by its id.
    /// </summary>
    [Text(TextKind.Id)] public MedalType Medal { get; set; }
    public int Gold { get; set; }
}
