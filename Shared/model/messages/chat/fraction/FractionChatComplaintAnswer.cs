/*
 * Replies to a fraction chat complaint with a status and the post concerned.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatComplaintAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DUPLICATE_COMPLAINT = 1;
    public const sbyte STATUS_OWN_POST = 2;

    public FractionChatComplaintAnswer()
    {
    }

    /// <summary>
    /// Fills in the post only; a refusal code has to be put in Status separately.
    /// </summary>
    public FractionChatComplaintAnswer(FractionChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.FRACTION_CHAT_COMPLAINT_ANSWER;
    public override int RequestType => MessageTypes.FRACTION_CHAT_COMPLAINT_REQUEST;

    public FractionChatPost Post { get; set; }
}
