/*
 * Submits a store purchase for consumption, with its receipt, order, product and price.
 */
namespace com.stonecrow.vyr.messages;

public partial class ConsumePurchaseRequest : Message
{
    public override int Type => 1240;

    public string Currency { get; set; }
    public string OrderId { get; set; }
    public float Price { get; set; }
    /// <summary>
    /// Holds text and not a flag, despite its name.
    /// </summary>
    public string PurchaseSucceeded { get; set; }
    public string Receipt { get; set; }
    public string Sku { get; set; }
}
