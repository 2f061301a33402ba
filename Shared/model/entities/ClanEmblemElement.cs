/*
 * Describes one element of a ClanEmblem by its atlas, name and type.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClanEmblemElement : Entity
{
    public override int EntityType => 110;

    public int Atlas { get; set; }
    public string Name { get; set; }
    public int Type { get; set; }
}
