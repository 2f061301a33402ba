/*
 * Groups the numbers that tune a rush: group limits, attack and defence reductions, and tick
 * intervals. They start at 0, so whoever creates one must fill them.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleRushInfo : StoneCrowSerializable
{
    public int AttackDecr { get; set; }
    public int DecrPercForMinGroup { get; set; }
    public int DefenceDecr { get; set; }
    public int GroupCPMax { get; set; }
    public int GroupCPMin { get; set; }
    public int GroupRadius { get; set; }
    public int TickMax { get; set; }
    public int TickMin { get; set; }
    public int TickRecalcClose { get; set; }
    public int TickRecalcIn { get; set; }
    public int TickRecalcOut { get; set; }
}
