/*
 * Answers ConsumePurchaseRequest, repeating OrderId and Sku to identify the purchase.
 */
namespace com.stonecrow.vyr.messages;

public partial class ConsumePurchaseAnswer : ConfirmationMessage
{
    public override int Type => 1241;

    public string OrderId { get; set; }
    public string Sku { get; set; }
}
