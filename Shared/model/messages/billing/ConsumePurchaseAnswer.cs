namespace com.stonecrow.vyr.messages;

public partial class ConsumePurchaseAnswer : ConfirmationMessage
{
    public const sbyte STATUS_CONFIRMED_KNOWN_PURCHASE = -1;
    public const sbyte STATUS_CONFIRMED_NEW_PURCHASE = -2;
    public const sbyte STATUS_OTHER_PROFILE_PURCHASE = -3;
    public const sbyte STATUS_INVALID_PURCHASE = 1;
    public const sbyte STATUS_UNABLE_VERIFY_PURCHASE = 20;
    public const sbyte STATUS_START_PACK_UNAVAILABLE = 21;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 22;

    public override int Type => MessageTypes.CONSUME_PURCHASE_ANSWER;
    public override int RequestType => MessageTypes.CONSUME_PURCHASE_REQUEST;

    public string OrderId { get; set; }
    public string Sku { get; set; }
}
