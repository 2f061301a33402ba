/*
 * Returns a batch of country chat posts for a history request, with a flag for whether the history
 * is finished.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatHistoryAnswer : ConfirmationMessage
{
    public const sbyte STATUS_EXHAUSTED = -1;
    public const sbyte STATUS_NORMAL = 0;
    public const sbyte STATUS_EXCEPTION = 1;
    public const sbyte STATUS_POST_NOT_FOUND = 2;

    public CountryChatHistoryAnswer()
    {
    }

    /// <summary>
    /// Stores the list itself, not a copy, so later changes to it show in the message. Status is
    /// not touched here.
    /// </summary>
    public CountryChatHistoryAnswer(List<CountryChatPost> posts, bool finished)
    {
        Posts = posts;
        Finished = finished;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.COUNTRY_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<CountryChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
