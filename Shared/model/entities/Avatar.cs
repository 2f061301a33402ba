/*
 * Puts an avatar together from a background, a head and a frame id.
 */
namespace com.stonecrow.vyr.entities;

public partial class Avatar : StoneCrowSerializable
{
    public AvatarElement Background { get; set; }
    public AvatarElement Head { get; set; }
    public int HeadFrameId { get; set; }
    public string HeadName { get; set; }
}
