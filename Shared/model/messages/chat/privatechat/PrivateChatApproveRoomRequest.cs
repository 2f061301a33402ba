/*
 * Approves or disapproves a private room with the given profile; Approved defaults to false,
 * meaning disapproval.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_APPROVE_ROOM_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
    public bool Approved { get; set; }
}
