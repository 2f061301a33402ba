namespace com.stonecrow.vyr.messages.billing;

public partial class PallonPayAnswer : ConfirmationMessage
{
    public override int Type => 6054;

    public int Ticket { get; set; }
}
