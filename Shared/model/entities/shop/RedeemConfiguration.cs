/*
 * Holds the address, game id and two Secret-marked values used for redeeming.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeemConfiguration : PlainRecord
{
    public string Url { get; set; }
    [Secret] public string Secret { get; set; }
    public string GameId { get; set; }
    [Secret] public string Key { get; set; }
}
