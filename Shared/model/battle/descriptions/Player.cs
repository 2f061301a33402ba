/*
 * Describes one participant of a battle as plain data. MmrBefore is a single number, whereas
 * MmrChange is an array and null until it is assigned.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

public partial class Player : StoneCrowSerializable
{
    public int AccountId { get; set; }
    public int AttackBonus { get; set; }
    public sbyte Difficulty { get; set; }
    public int Donation { get; set; }
    public Fraction Fraction { get; set; }
    public int MmrBefore { get; set; }
    public int[] MmrChange { get; set; }
    public PublicProfile Profile { get; set; }
    public int Side0 { get; set; }
    public int SideId { get; set; }
    public sbyte Type { get; set; }
    public bool User { get; set; }
}
