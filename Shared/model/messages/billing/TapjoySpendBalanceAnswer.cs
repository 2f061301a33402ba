namespace com.stonecrow.vyr.messages.billing;

public partial class TapjoySpendBalanceAnswer : ConfirmationMessage
{
    public override int Type => 1244;

    public int Gold { get; set; }
}
