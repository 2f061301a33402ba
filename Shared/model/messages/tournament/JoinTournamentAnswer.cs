namespace com.stonecrow.vyr.messages.tournament;

public partial class JoinTournamentAnswer : ConfirmationMessage
{
    public override int Type => 2608;
}
