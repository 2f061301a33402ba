/*
 * Server instruction to show ads, naming a provider and a reserved one. Both ids start at -1.
 */
namespace com.stonecrow.vyr.messages;

public partial class ShowAds : OutgoingMessage
{
    public override int Type => 150;

    public int ProviderId { get; set; } = -1;
    public string ProviderPlace { get; set; }
    public int ReservedProviderId { get; set; } = -1;
    public string ReservedProviderPlace { get; set; }
}
