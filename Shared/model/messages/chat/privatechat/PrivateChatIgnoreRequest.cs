/*
 * Asks to ignore a participant in private chat, identified by public profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatIgnoreRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_IGNORE_REQUEST;

    public PublicProfile Participant { get; set; }
}
