namespace com.stonecrow.vyr.messages.billing;

public partial class ProviderBillingAnswer : OutgoingMessage
{
    public override int Type => 1246;

    public string Url { get; set; }
}
