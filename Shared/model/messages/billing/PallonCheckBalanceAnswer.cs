namespace com.stonecrow.vyr.messages.billing;

public partial class PallonCheckBalanceAnswer : ConfirmationMessage
{
    public override int Type => 6051;

    public int Ticket { get; set; }
}
