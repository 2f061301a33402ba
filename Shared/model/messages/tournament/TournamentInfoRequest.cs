namespace com.stonecrow.vyr.messages.tournament;

public partial class TournamentInfoRequest : Message
{
    public override int Type => 2202;
}
