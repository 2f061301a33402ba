namespace com.stonecrow.vyr.messages;

public partial class ConsumePurchaseRequest : Message
{
    public override int Type => MessageTypes.CONSUME_PURCHASE_REQUEST;

    public string Sku { get; set; }
    public string OrderId { get; set; }
    public float Price { get; set; }
    public string Currency { get; set; }
    [Secret] public string Receipt { get; set; }
    public string PurchaseSucceeded { get; set; }
}
