namespace com.stonecrow.vyr.messages.tournament;

public partial class CancelJoinTournamentAnswer : ConfirmationMessage
{
    public override int Type => 2644;
}
