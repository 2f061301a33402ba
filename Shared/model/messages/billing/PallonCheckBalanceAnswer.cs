namespace com.stonecrow.vyr.messages.billing;

public partial class PallonCheckBalanceAnswer : ConfirmationMessage
{
    public PallonCheckBalanceAnswer()
    {
    }

    public PallonCheckBalanceAnswer(int ticket)
    {
        Ticket = ticket;
    }

    public override int Type => MessageTypes.PALLON_CHECK_BALANCE_ANSWER;
    public override int RequestType => MessageTypes.PALLON_CHECK_BALANCE_REQUEST;

    public int Ticket { get; set; }
}
