namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentHallOfFameRequest : Message
{
    public override int Type => 2206;
}
