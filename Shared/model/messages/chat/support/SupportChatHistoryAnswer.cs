/*
 * Returns a batch of support chat posts for a history request, with a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatHistoryAnswer : ConfirmationMessage
{
    public SupportChatHistoryAnswer()
    {
    }

    /// <summary>
    /// Stores the caller's list without copying and accepts null; Status is left alone.
    /// </summary>
    public SupportChatHistoryAnswer(List<SupportChatPost> posts, bool finished)
    {
        Posts = posts;
        Finished = finished;
    }

    public override int Type => MessageTypes.SUPPORT_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.SUPPORT_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<SupportChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
