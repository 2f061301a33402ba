/*
 * Gives a person a name and a prefab, as an entity.
 */
namespace com.stonecrow.vyr.entities;

public partial class Person : Entity
{
    public override int EntityType => EntityTypes.PERSON;

    public string Prefab { get; set; }
    public string Name { get; set; }
}
