/*
 * Records a boost's type together with its count and cost.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Boost : StoneCrowSerializable
{
    public int Cost { get; set; }
    public int Count { get; set; }
    public BoostType Type { get; set; }
}
