/*
 * Tells a client that a private room was approved or disapproved, and for which profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomNotification : OutgoingMessage
{
    public override int Type => MessageTypes.PRIVATE_CHAT_APPROVED_ROOM_NOTIFICATION;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
    public bool Approved { get; set; }
}
