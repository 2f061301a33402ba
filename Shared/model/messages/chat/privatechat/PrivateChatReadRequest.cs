/*
 * Reports a private chat post as read, sending the post itself.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatReadRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_READ_REQUEST;

    public PrivateChatPost Post { get; set; }
}
