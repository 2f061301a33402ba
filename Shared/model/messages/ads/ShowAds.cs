/*
 * Server instruction to show ads through a provider and place, with a second pair held in reserve.
 * The constants name the provider ids, and the full constructor fills both pairs.
 */
namespace com.stonecrow.vyr.messages;

public partial class ShowAds : OutgoingMessage
{
    public const sbyte PROVIDER_UNDEFINED = -1;
    public const sbyte PROVIDER_EMBER_ADS = 0;
    public const sbyte PROVIDER_GOOGLE_ADS = 1;
    public const sbyte PROVIDER_CHART_BOOST = 2;
    public const sbyte PROVIDER_TAP_JOY = 3;
    public const sbyte PROVIDER_APPODEAL = 4;
    public const sbyte PROVIDER_FACEBOOK = 5;

    public ShowAds()
    {
    }

    public ShowAds(int providerId, string providerPlace, int reservedProviderId, string reservedProviderPlace)
    {
        ProviderId = providerId;
        ProviderPlace = providerPlace;
        ReservedProviderId = reservedProviderId;
        ReservedProviderPlace = reservedProviderPlace;
    }

    public override int Type => MessageTypes.SHOW_ADS;

    /// <summary>
    /// Starts at -1, equal to PROVIDER_UNDEFINED, because the int default 0 is a real provider's
    /// id.
    /// </summary>
    public int ProviderId { get; set; } = -1;
    public string ProviderPlace { get; set; }
    public int ReservedProviderId { get; set; } = -1;
    public string ReservedProviderPlace { get; set; }
}
