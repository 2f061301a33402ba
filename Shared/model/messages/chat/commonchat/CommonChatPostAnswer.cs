/*
 * Reports the outcome of posting to common chat, together with the post.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostAnswer : ConfirmationMessage
{
    /// <summary>
    /// Numbering is specific to this message: invalid text is 3 here but 1 in country chat, so
    /// codes cannot be shared between channels.
    /// </summary>
    public const sbyte STATUS_INVALID_RECIPIENT = 1;
    public const sbyte STATUS_CLIENT_DOES_NOT_BELONG_TO_ROOM = 2;
    public const sbyte STATUS_INVALID_TEXT = 3;
    public const sbyte STATUS_CLIENT_DOES_NOT_BELONGS_ANY_ROOM = 4;
    public const sbyte STATUS_CHAT_BAN = 5;
    public const sbyte STATUS_LEVEL_IS_NOT_ENOUGH = 6;
    public const sbyte STATUS_TRUMPET_NOT_ENOUGH = 7;

    public override int Type => MessageTypes.COMMON_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.COMMON_CHAT_POST_REQUEST;

    public CommonChatPost Post { get; set; }
}
