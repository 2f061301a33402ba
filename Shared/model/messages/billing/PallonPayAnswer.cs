namespace com.stonecrow.vyr.messages.billing;

public partial class PallonPayAnswer : ConfirmationMessage
{
    public PallonPayAnswer()
    {
    }

    public PallonPayAnswer(int ticket)
    {
        Ticket = ticket;
    }

    public override int Type => MessageTypes.PALLON_PAY_ANSWER;
    public override int RequestType => MessageTypes.PALLON_PAY_REQUEST;

    public int Ticket { get; set; }
}
