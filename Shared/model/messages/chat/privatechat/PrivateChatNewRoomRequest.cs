/*
 * Asks to open a private room, naming the target by profile and by numeric id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_NEW_ROOM_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile To { get; set; }
    [Text(TextKind.Hidden)] public int ToId { get; set; }
}
