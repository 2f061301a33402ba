namespace com.stonecrow.vyr.messages.billing;

public partial class ProviderBillingRequest : Message
{
    public override int Type => 1245;

    public string Currency { get; set; }
    public float Price { get; set; }
    public string Provider { get; set; }
    public string Sku { get; set; }
}
