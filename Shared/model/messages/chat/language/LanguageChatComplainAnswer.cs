/*
 * Replies to a language chat complaint, naming its request through RequestType and returning the
 * post concerned.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatComplainAnswer : OutgoingMessage
{
    public const sbyte STATUS_DUPLICATE_COMPLAINT = 1;
    public const sbyte STATUS_OWN_POST = 2;

    /// <summary>
    /// Declared explicitly because the other constructor suppresses the implicit parameterless one.
    /// </summary>
    public LanguageChatComplainAnswer()
    {
    }

    public LanguageChatComplainAnswer(LanguageChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.LANGUAGE_CHAT_COMPLAINT_ANSWER;
    public override int RequestType => MessageTypes.LANGUAGE_CHAT_COMPLAINT_REQUEST;

    public LanguageChatPost Post { get; set; }
}
