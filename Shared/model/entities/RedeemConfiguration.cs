/*
 * Holds the redeem service's URL and credentials; GameId is a string here.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeemConfiguration : StoneCrowSerializable
{
    public string GameId { get; set; }
    public string Key { get; set; }
    public string Secret { get; set; }
    public string Url { get; set; }
}
