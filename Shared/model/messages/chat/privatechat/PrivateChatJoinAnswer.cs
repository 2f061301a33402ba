/*
 * Answers a private chat join with the room's posts and a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatJoinAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_FOUND = 1;
    /// <summary>
    /// Approval is handled by the separate approve room messages.
    /// </summary>
    public const sbyte STATUS_NOT_APPROVED = 2;

    public override int Type => MessageTypes.PRIVATE_CHAT_JOIN_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_JOIN_REQUEST;

    [Text(TextKind.Id)] public List<PrivateChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
