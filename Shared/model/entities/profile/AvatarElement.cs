/*
 * Describes one selectable part of an avatar, with Type telling heads from backgrounds. Avatar
 * copies elements through the full constructor, while clone passes 0 as the identifier.
 */
namespace com.stonecrow.vyr.entities;

public partial class AvatarElement : Entity
{
    /// <summary>
    /// A new element has Type 0 and so counts as a head until Type is set.
    /// </summary>
    public const int TYPE_HEAD = 0;
    public const int TYPE_BACKGROUND = 1;

    public AvatarElement()
    {
    }

    public AvatarElement(int id, int type, string name, int atlas, int vip)
    {
        Id = id;
        Type = type;
        Name = name;
        Atlas = atlas;
        Vip = vip;
    }

    public override int EntityType => EntityTypes.AVATAR_ELEMENT;

    public int Type { get; set; }
    public string Name { get; set; }
    public int Atlas { get; set; }
    public int Vip { get; set; }

    /// <summary>The same element without an identifier.</summary>
    public AvatarElement clone() => new(0, Type, Name, Atlas, Vip);
}
