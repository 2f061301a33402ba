/*
 * Describes a skill's effect, its target, value and duration; the condition is given by number.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillEffection : Prototype
{
    public override int EntityType => 2005;

    public int ConditionId { get; set; }
    public int Duration { get; set; }
    public string Effection { get; set; }
    public int OneOff { get; set; }
    public string Target { get; set; }
    /// <summary>
    /// Set separately from Target; assigning the string does not fill this array.
    /// </summary>
    public int[] TargetArray { get; set; }
    public string Type { get; set; }
    public string Value { get; set; }
    public int[] ValueArray { get; set; }
}
