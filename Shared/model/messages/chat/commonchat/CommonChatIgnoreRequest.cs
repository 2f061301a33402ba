/*
 * Asks to ignore a common chat participant; the answer names the same role Profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatIgnoreRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_IGNORE_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Participant { get; set; }
}
