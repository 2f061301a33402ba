/*
 * Describes a redeploy supply, with an amount per BuildingType next to the overall Amount.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeploySupply : StoneCrowSerializable
{
    public int Accelerate { get; set; }
    public bool Active { get; set; }
    public int Amount { get; set; }
    public OrderedDictionary<BuildingType, int> Types { get; set; }
}
