/*
 * Ties a link to the kind of community page it leads to.
 */
namespace com.stonecrow.vyr.entities;

public partial class CommunityLinks : PlainRecord
{
    /// <summary>
    /// Values for LinkType. They start at 1, so the default 0 matches none of them.
    /// </summary>
    public const int YouTube = 1;
    public const int FaceBook = 2;
    public const int VK = 3;
    public const int GooglePlus = 4;
    public const int Website = 5;

    public CommunityLinks()
    {
    }

    public CommunityLinks(int linkType, string link)
    {
        LinkType = linkType;
        Link = link;
    }

    public int LinkType { get; set; }
    public string Link { get; set; }
}
