/*
 * Reports the outcome of posting to language chat, together with the post.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostAnswer : ConfirmationMessage
{
    /// <summary>
    /// Numbering follows the country chat answer: 3 is the recipient mismatch in both, but invalid
    /// text in common chat.
    /// </summary>
    public const sbyte STATUS_INVALID_TEXT = 1;
    public const sbyte STATUS_CHAT_BAN = 2;
    public const sbyte STATUS_RECIPIENT_DOES_NOT_BELONG_TO_YOUR_LANGUAGE = 3;
    public const sbyte STATUS_LEVEL_IS_NOT_ENOUGH = 4;

    public LanguageChatPostAnswer()
    {
    }

    /// <summary>
    /// Sets only the post and leaves Status alone.
    /// </summary>
    public LanguageChatPostAnswer(LanguageChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.LANGUAGE_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.LANGUAGE_CHAT_POST_REQUEST;

    public LanguageChatPost Post { get; set; }
}
