/*
 * Describes one piece of an Avatar by its name, atlas and type.
 */
namespace com.stonecrow.vyr.entities;

public partial class AvatarElement : Entity
{
    public override int EntityType => 46;

    public int Atlas { get; set; }
    public string Name { get; set; }
    public int Type { get; set; }
    public int Vip { get; set; }
}
