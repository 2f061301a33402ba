/*
 * Reports the outcome of approving or disapproving a private room, with the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NO_ROOM_TO_APPROVE = 1;
    public const sbyte STATUS_ROOM_IS_LEFT_ALREADY = 2;
    /// <summary>
    /// Covers a disapproval, which the request sends as Approved set to false.
    /// </summary>
    public const sbyte STATUS_DISAPPROVE_NOT_APPROVED = 3;

    public override int Type => MessageTypes.PRIVATE_CHAT_APPROVE_ROOM_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_APPROVE_ROOM_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
