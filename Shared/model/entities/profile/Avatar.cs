/*
 * Combines a head and a background element into one avatar, copying both when built from existing
 * elements.
 */
namespace com.stonecrow.vyr.entities;

public partial class Avatar : PlainRecord
{
    public Avatar()
    {
    }

    /// <summary>Keeps copies of the elements.</summary>
    public Avatar(AvatarElement head, AvatarElement background)
    {
        // Copy reads the element's fields, so a null argument throws. Unlike AvatarElement.clone,
        // it keeps the identifier.
        Head = Copy(head);
        Background = Copy(background);
    }

    [Text(TextKind.Id)] public AvatarElement Head { get; set; }
    [Text(TextKind.Id)] public AvatarElement Background { get; set; }
    public string HeadName { get; set; }
    public int HeadFrameId { get; set; }

    private static AvatarElement Copy(AvatarElement element) =>
        new(element.Id, element.Type, element.Name, element.Atlas, element.Vip);
}
