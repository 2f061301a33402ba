/*
 * Holds a condition as plain data: its kind as text, an object and a number, with constants for
 * three kinds.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillCondition : Prototype
{
    public const string ALWAYS = "always";
    public const string BUILDING_COMPLETE = "building_complete";
    public const string TIME_RANGE = "time_range";

    public override int EntityType => 2004;

    public string Condition { get; set; }
    public string ConditionObject { get; set; }
    public int ConditionValue { get; set; }
}
