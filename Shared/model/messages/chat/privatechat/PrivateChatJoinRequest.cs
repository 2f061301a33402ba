/*
 * Asks to join the private chat with the profile given in To.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatJoinRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_JOIN_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile To { get; set; }
}
