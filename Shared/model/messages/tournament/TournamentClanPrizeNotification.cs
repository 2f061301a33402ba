using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentClanPrizeNotification : OutgoingMessage
{
    public override int Type => 2208;

    public int Gold { get; set; }
    public MedalType Medal { get; set; }
    public int Name { get; set; }
    public int Position { get; set; }
}
