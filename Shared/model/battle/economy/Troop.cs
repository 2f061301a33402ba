/*
 * Pairs a troop type with a count; the empty constructor leaves Type null and Count 0.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Troop : StoneCrowSerializable
{
    public Troop()
    {
    }

    public Troop(TroopType type, int count)
    {
        Type = type;
        Count = count;
    }

    public int Count { get; set; }
    public TroopType Type { get; set; }
}
