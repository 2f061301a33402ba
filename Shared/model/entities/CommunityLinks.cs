/*
 * Pairs the text of a link with a number for its type.
 */
namespace com.stonecrow.vyr.entities;

public partial class CommunityLinks : StoneCrowSerializable
{
    public string Link { get; set; }
    public int LinkType { get; set; }
}
