/*
 * Expresses a skill condition as two strings and the number belonging to them.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillCondition : Prototype
{
    public override int EntityType => 2004;

    public string Condition { get; set; }
    public string ConditionObject { get; set; }
    public int ConditionValue { get; set; }
}
