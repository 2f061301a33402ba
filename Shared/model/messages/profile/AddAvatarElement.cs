/*
 * Delivers avatar elements as a list, so one message can add several.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddAvatarElement : OutgoingMessage
{
    public override int Type => MessageTypes.ADD_AVATAR_ELEMENT;

    public List<AvatarElement> Values { get; set; }
}
