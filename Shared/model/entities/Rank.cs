/*
 * Gives a rank's name and icon; ProfileLevel refers to it.
 */
namespace com.stonecrow.vyr.entities;

public partial class Rank : Entity
{
    public override int EntityType => 31;

    public string Icon { get; set; }
    public string Name { get; set; }
}
