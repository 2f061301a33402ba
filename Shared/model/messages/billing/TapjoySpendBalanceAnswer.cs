namespace com.stonecrow.vyr.messages.billing;

public partial class TapjoySpendBalanceAnswer : ConfirmationMessage
{
    public TapjoySpendBalanceAnswer()
    {
    }

    public TapjoySpendBalanceAnswer(int gold)
    {
        Gold = gold;
    }

    public override int Type => MessageTypes.TAPJOY_SPEND_BALANCE_ANSWER;
    public override int RequestType => MessageTypes.TAPJOY_SPEND_BALANCE_REQUEST;

    public int Gold { get; set; }
}
