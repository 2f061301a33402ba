/*
 * Confirms a support chat post request and carries the post concerned.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostAnswer : ConfirmationMessage
{
    public const sbyte STATUS_INVALID_TEXT = 1;

    /// <summary>
    /// Declaring the constructor below removes the implicit one, so this keeps creation without a
    /// post possible.
    /// </summary>
    public SupportChatPostAnswer()
    {
    }

    public SupportChatPostAnswer(SupportChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.SUPPORT_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.SUPPORT_CHAT_POST_REQUEST;

    public SupportChatPost Post { get; set; }
}
