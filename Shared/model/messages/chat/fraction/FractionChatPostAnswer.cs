/*
 * Reports the outcome of posting to fraction chat, together with the post.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostAnswer : ConfirmationMessage
{
    public const sbyte STATUS_INVALID_TEXT = 1;
    public const sbyte STATUS_CHAT_BAN = 2;
    public const sbyte STATUS_RECIPIENT_DOES_NOT_BELONG_TO_YOUR_FRACTION = 3;
    public const sbyte STATUS_LEVEL_IS_NOT_ENOUGH = 4;
    /// <summary>
    /// The same condition is 7 in common chat, so compare against this class's constant.
    /// </summary>
    public const sbyte STATUS_TRUMPET_NOT_ENOUGH = 5;

    public override int Type => MessageTypes.FRACTION_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.FRACTION_CHAT_POST_REQUEST;

    public FractionChatPost Post { get; set; }
}
