/*
 * Returns a batch of fraction chat posts for a history request, or just a status.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatHistoryAnswer : ConfirmationMessage
{
    public const sbyte STATUS_EXHAUSTED = -1;
    /// <summary>
    /// Here 1 means not joined, while the country and language history answers use 1 for an
    /// exception.
    /// </summary>
    public const sbyte STATUS_IS_NOT_JOINED = 1;
    public const sbyte STATUS_POST_NOT_FOUND = 2;

    public FractionChatHistoryAnswer()
    {
    }

    public FractionChatHistoryAnswer(List<FractionChatPost> posts, bool finished)
    {
        Posts = posts;
        Finished = finished;
    }

    /// <summary>
    /// Sets the status alone, leaving Posts null and Finished false.
    /// </summary>
    public FractionChatHistoryAnswer(sbyte status)
    {
        Status = status;
    }

    public override int Type => MessageTypes.FRACTION_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.FRACTION_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<FractionChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
