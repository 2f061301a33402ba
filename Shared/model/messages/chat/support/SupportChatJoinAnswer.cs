/*
 * Answers a support chat join request with the chat's posts and a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatJoinAnswer : ConfirmationMessage
{
    /// <summary>
    /// Specific to this answer; other answers give 1 a different meaning.
    /// </summary>
    public const sbyte STATUS_COULD_NOT_JOIN = 1;

    public override int Type => MessageTypes.SUPPORT_CHAT_JOIN_ANSWER;
    public override int RequestType => MessageTypes.SUPPORT_CHAT_JOIN_REQUEST;

    [Text(TextKind.Id)] public List<SupportChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
