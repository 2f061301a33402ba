/*
 * Delivers a list of language chat posts without naming a request type.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostList : OutgoingMessage
{
    public LanguageChatPostList()
    {
    }

    /// <summary>
    /// Shares the caller's list, so later edits to it reach this message.
    /// </summary>
    public LanguageChatPostList(List<LanguageChatPost> posts)
    {
        Posts = posts;
    }

    public override int Type => MessageTypes.LANGUAGE_CHAT_POST_LIST;

    [Text(TextKind.Id)] public List<LanguageChatPost> Posts { get; set; }
}
