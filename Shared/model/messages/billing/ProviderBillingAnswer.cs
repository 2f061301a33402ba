namespace com.stonecrow.vyr.messages.billing;

public partial class ProviderBillingAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.PROVIDER_BILLING_ANSWER;
    public override int RequestType => MessageTypes.PROVIDER_BILLING_REQUEST;

    public string Url { get; set; }
}
