namespace com.stonecrow.vyr.messages.billing;

public partial class TapjoySpendBalanceRequest : Message
{
    public override int Type => MessageTypes.TAPJOY_SPEND_BALANCE_REQUEST;

    public int Amount { get; set; }
}
