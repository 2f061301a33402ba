/*
 * Holds an army's amounts in total, by category and by id; both dictionaries keep their insertion
 * order.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class EnemyArmyConditional : StoneCrowSerializable
{
    public int Amount { get; set; }
    public OrderedDictionary<int, int> AmountsByCategory { get; set; } = [];
    public OrderedDictionary<int, int> AmountsById { get; set; } = [];
    public int Tick { get; set; }
}
