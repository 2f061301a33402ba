namespace com.stonecrow.vyr.messages.billing;

public partial class TapjoySpendBalanceRequest : Message
{
    public override int Type => 1243;

    public int Amount { get; set; }
}
