/*
 * Replies to a common chat complaint, pairing a status with the post concerned.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatComplaintAnswer : ConfirmationMessage
{
    /// <summary>
    /// Both refusal codes are positive and must stay distinct.
    /// </summary>
    public const sbyte STATUS_DUPLICATE_COMPLAINT = 1;
    public const sbyte STATUS_OWN_POST = 2;

    public override int Type => MessageTypes.COMMON_CHAT_COMPLAINT_ANSWER;
    public override int RequestType => MessageTypes.COMMON_CHAT_COMPLAINT_REQUEST;

    public CommonChatPost Post { get; set; }
}
