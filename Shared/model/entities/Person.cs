/*
 * Names a person and its prefab; quest dialogues refer to it.
 */
namespace com.stonecrow.vyr.entities;

public partial class Person : Entity
{
    public override int EntityType => 72;

    public string Name { get; set; }
    public string Prefab { get; set; }
}
