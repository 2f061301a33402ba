/*
 * Replies to a private chat ignore request with a status and the participant.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatIgnoreAnswer : ConfirmationMessage
{
    /// <summary>
    /// A repeated ignore is 1 here but 2 in other channels.
    /// </summary>
    public const sbyte STATUS_DOUBLE_IGNORE = 1;
    public const sbyte STATUS_SERVER_IGNORE_DENIED = 2;

    public override int Type => MessageTypes.PRIVATE_CHAT_IGNORE_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_IGNORE_REQUEST;

    public PublicProfile Participant { get; set; }
}
