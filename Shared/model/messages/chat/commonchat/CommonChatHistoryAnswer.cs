/*
 * Returns a batch of common chat posts for a history request, with a flag for whether the history
 * is finished.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatHistoryAnswer : ConfirmationMessage
{
    /// <summary>
    /// Negative, so the status type has to stay signed.
    /// </summary>
    public const sbyte STATUS_EXHAUSTED = -1;
    public const sbyte STATUS_NORMAL = 0;
    public const sbyte STATUS_EXCEPTION = 1;
    public const sbyte STATUS_POST_NOT_FOUND = 2;

    public override int Type => MessageTypes.COMMON_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.COMMON_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<CommonChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
