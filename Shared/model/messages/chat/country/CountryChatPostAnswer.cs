/*
 * Reports the outcome of posting to country chat, together with the post.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostAnswer : ConfirmationMessage
{
    /// <summary>
    /// Numbering is specific to this message: a chat ban is 2 here but 5 in common chat.
    /// </summary>
    public const sbyte STATUS_INVALID_TEXT = 1;
    public const sbyte STATUS_CHAT_BAN = 2;
    public const sbyte STATUS_RECIPIENT_DOES_NOT_BELONG_TO_YOUR_COUNTRY = 3;
    public const sbyte STATUS_LEVEL_IS_NOT_ENOUGH = 4;

    public CountryChatPostAnswer()
    {
    }

    /// <summary>
    /// Sets only the post and leaves Status alone.
    /// </summary>
    public CountryChatPostAnswer(CountryChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.COUNTRY_CHAT_POST_REQUEST;

    public CountryChatPost Post { get; set; }
}
