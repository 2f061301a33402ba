/*
 * Defines a kind of medal by name, weight, type and value, with a separate icon string for each of
 * four uses. Medal refers to it and adds the amount.
 */
namespace com.stonecrow.vyr.entities;

public partial class MedalType : Entity
{
    public override int EntityType => EntityTypes.MEDAL_TYPE;

    public string Name { get; set; }
    public sbyte Weight { get; set; }
    public sbyte Type { get; set; }
    public sbyte Value { get; set; }
    [Text(TextKind.Hidden)] public string IconBar { get; set; }
    [Text(TextKind.Hidden)] public string IconMedal { get; set; }
    [Text(TextKind.Hidden)] public string IconPic { get; set; }
    [Text(TextKind.Hidden)] public string IconLeague { get; set; }
}
