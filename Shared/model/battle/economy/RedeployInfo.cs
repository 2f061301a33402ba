/*
 * Groups the headquarters and supply records of redeployment; both start null.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeployInfo : StoneCrowSerializable
{
    public RedeployHQ RedeployHq { get; set; }
    public RedeploySupply RedeploySupply { get; set; }
}
