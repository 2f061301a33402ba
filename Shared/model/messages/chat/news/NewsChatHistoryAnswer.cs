/*
 * Carries a batch of news posts and a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.news;

public partial class NewsChatHistoryAnswer : OutgoingMessage
{
    public NewsChatHistoryAnswer()
    {
    }

    /// <summary>
    /// Stores the list itself, not a copy, so later changes to it show here.
    /// </summary>
    public NewsChatHistoryAnswer(List<NewsChatPost> posts, bool finished)
    {
        Posts = posts;
        Finished = finished;
    }

    public override int Type => MessageTypes.NEWS_CHAT_HISTORY_ANSWER;

    [Text(TextKind.Id)] public List<NewsChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
