/*
 * Delivers a list of common chat posts with their room, without naming a request type.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostList : OutgoingMessage
{
    public override int Type => MessageTypes.COMMON_CHAT_POST_LIST;

    public ChatRoom Room { get; set; }
    [Text(TextKind.Id)] public List<CommonChatPost> Posts { get; set; }
}
