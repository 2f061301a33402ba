/*
 * Builds a clan's emblem from a background, a border, an icon and a color.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClanEmblem : StoneCrowSerializable
{
    public ClanEmblemElement Background { get; set; }
    public ClanEmblemElement Border { get; set; }
    public int Color { get; set; }
    public ClanEmblemElement Icon { get; set; }
}
