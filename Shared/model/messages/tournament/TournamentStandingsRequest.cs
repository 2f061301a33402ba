namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentStandingsRequest : Message
{
    public override int Type => 2204;
}
