/*
 * Plain data that lists a skill's effections as numbers and text.
 */
namespace com.stonecrow.vyr.entities;

public partial class StrategySkill : Prototype
{
    public override int EntityType => 2001;

    public int[] EffectionArray { get; set; }
    public string EffectionId { get; set; }
}
