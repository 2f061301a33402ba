/*
 * Pairs a list of boosts with a list of troops.
 */
namespace com.stonecrow.vyr.entities;

public partial class Inventory : PlainRecord
{
    public List<BoostType> Boost { get; set; }
    public List<TroopType> Types { get; set; }
}
