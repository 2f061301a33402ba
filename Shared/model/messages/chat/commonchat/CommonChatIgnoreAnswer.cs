/*
 * Replies to a common chat ignore request with a status and the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatIgnoreAnswer : ConfirmationMessage
{
    /// <summary>
    /// These codes differ from private chat, where a repeated ignore is 1.
    /// </summary>
    public const sbyte STATUS_SELF_IGNORE = 1;
    public const sbyte STATUS_DUPLICATE_IGNORE = 2;
    public const sbyte STATUS_OWN_PROFILE = 3;

    public override int Type => MessageTypes.COMMON_CHAT_IGNORE_ANSWER;
    public override int RequestType => MessageTypes.COMMON_CHAT_IGNORE_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
