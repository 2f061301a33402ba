/*
 * Pairs a troop type with a count, as serializable data.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Troop : StoneCrowSerializable
{
    public int Count { get; set; }
    public TroopType Type { get; set; }
}
