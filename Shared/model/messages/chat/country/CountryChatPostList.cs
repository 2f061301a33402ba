/*
 * Delivers a list of country chat posts without naming a request type.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostList : OutgoingMessage
{
    public CountryChatPostList()
    {
    }

    /// <summary>
    /// Shares the caller's list, so later edits to it reach this message.
    /// </summary>
    public CountryChatPostList(List<CountryChatPost> posts)
    {
        Posts = posts;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_POST_LIST;

    [Text(TextKind.Id)] public List<CountryChatPost> Posts { get; set; }
}
