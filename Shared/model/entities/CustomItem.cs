/*
 * Gives custom items an entity type number of their own, 92.
 */
namespace com.stonecrow.vyr.entities;

public partial class CustomItem : Entity
{
    public override int EntityType => 92;
}
