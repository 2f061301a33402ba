/*
 * Delivers avatar elements to add, several in one message if needed.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddAvatarElement : OutgoingMessage
{
    public override int Type => 1072;

    public List<AvatarElement> Values { get; set; }
}
