/*
 * Describes one piece of a clan emblem by type, name and atlas number.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClanEmblemElement : Entity
{
    public override int EntityType => EntityTypes.CLAN_EMBLEM_ELEMENT;

    public int Type { get; set; }
    public string Name { get; set; }
    public int Atlas { get; set; }
}
