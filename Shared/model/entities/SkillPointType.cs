/*
 * Defines a kind of skill point, with its value and maximum as signed bytes.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillPointType : Entity
{
    public override int EntityType => 56;

    public string Icon { get; set; }
    public string Name { get; set; }
    public sbyte PointMax { get; set; }
    public sbyte PointVal { get; set; }
}
