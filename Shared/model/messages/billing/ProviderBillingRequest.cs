namespace com.stonecrow.vyr.messages.billing;

public partial class ProviderBillingRequest : Message
{
    public override int Type => MessageTypes.PROVIDER_BILLING_REQUEST;

    public string Provider { get; set; }
    public string Sku { get; set; }
    public string Currency { get; set; }
    public float Price { get; set; }
}
