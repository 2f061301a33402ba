namespace com.stonecrow.vyr.messages.tournament;

public partial class CancelJoinTournamentRequest : Message
{
    public override int Type => 2643;
}
