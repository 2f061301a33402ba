/*
 * Names an ad provider and a reserved one, each by a number and a place.
 */
namespace com.stonecrow.vyr.entities;

public partial class AdsParams : PlainRecord
{
    public AdsParams()
    {
    }

    /// <summary>
    /// Takes the main pair first and the reserved pair second; swapped pairs would still compile,
    /// since their types match.
    /// </summary>
    public AdsParams(int providerId, string providerPlace, int reservedProviderId, string reservedProviderPlace)
    {
        ProviderId = providerId;
        ProviderPlace = providerPlace;
        ReservedProviderId = reservedProviderId;
        ReservedProviderPlace = reservedProviderPlace;
    }

    public int ProviderId { get; set; }
    public string ProviderPlace { get; set; }
    public int ReservedProviderId { get; set; }
    public string ReservedProviderPlace { get; set; }
}
