/*
 * Requests private chat history with one participant, using MessageId as the reference post.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatHistoryRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Participant { get; set; }
    public long MessageId { get; set; }
}
