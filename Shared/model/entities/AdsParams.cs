/*
 * Names an ad provider and its place, and a reserved pair of both.
 */
namespace com.stonecrow.vyr.entities;

public partial class AdsParams : StoneCrowSerializable
{
    public int ProviderId { get; set; }
    public string ProviderPlace { get; set; }
    public int ReservedProviderId { get; set; }
    public string ReservedProviderPlace { get; set; }
}
