/*
 * Reports the outcome of posting to private chat, together with the post.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostAnswer : ConfirmationMessage
{
    /// <summary>
    /// Zero is the default sbyte value; the other codes are numbered for this message only, with
    /// invalid text 2 here.
    /// </summary>
    public const sbyte STATUS_NORMAL = 0;
    public const sbyte STATUS_CLIENT_DOES_NOT_BELONG_TO_ROOM = 1;
    public const sbyte STATUS_INVALID_TEXT = 2;
    public const sbyte STATUS_EXCEPTION = 3;
    public const sbyte STATUS_CHAT_BAN = 4;
    public const sbyte STATUS_SERVER_POST_DENIED = 5;

    public override int Type => MessageTypes.PRIVATE_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_POST_REQUEST;

    public PrivateChatPost Post { get; set; }
}
