/*
 * Pairs a boost type with a count and a cost; spendBoost uses it as a running total per type.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Boost : StoneCrowSerializable
{
    public Boost()
    {
    }

    /// <summary>
    /// The copy shares the BoostType object with its source.
    /// </summary>
    public Boost(Boost source)
        : this(source.Type, source.Count, source.Cost)
    {
    }

    public Boost(BoostType type, int count, int cost)
    {
        Type = type;
        Count = count;
        Cost = cost;
    }

    public int Cost { get; set; }
    public int Count { get; set; }
    public BoostType Type { get; set; }
}
