/*
 * Plain data of a strategy: its fractions and skills, both as text and as numbers, and its unlock
 * cost.
 */
namespace com.stonecrow.vyr.entities;

public partial class StrategyConfig : Prototype
{
    public const int NO_STRATEGY = 0;

    public override int EntityType => 2003;

    public string Fraction { get; set; }
    public int[] FractionArray { get; set; }
    public string SkillId { get; set; }
    public int[] SkillIdArray { get; set; }
    public string UnlockCost { get; set; }
}
