/*
 * Replies to a country chat complaint, naming its request through RequestType and returning the
 * post concerned.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatComplainAnswer : OutgoingMessage
{
    public const sbyte STATUS_DUPLICATE_COMPLAINT = 1;
    public const sbyte STATUS_OWN_POST = 2;

    /// <summary>
    /// Declared explicitly because the other constructor suppresses the implicit parameterless one.
    /// </summary>
    public CountryChatComplainAnswer()
    {
    }

    public CountryChatComplainAnswer(CountryChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_COMPLAINT_ANSWER;
    public override int RequestType => MessageTypes.COUNTRY_CHAT_COMPLAINT_REQUEST;

    public CountryChatPost Post { get; set; }
}
