namespace com.stonecrow.vyr.entities.battle;

/// <summary>A census of an alliance's enemies, taken anew when it is old.</summary>
public sealed partial class EnemyArmyConditional : StoneCrowSerializable
{
    public int Amount { get; set; }
    public OrderedDictionary<int, int> AmountsByCategory { get; set; } = [];
    public OrderedDictionary<int, int> AmountsById { get; set; } = [];
    public int Tick { get; set; }
}
