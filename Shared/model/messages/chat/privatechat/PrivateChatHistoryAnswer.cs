/*
 * Returns a batch of private chat posts for a history request, with a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatHistoryAnswer : ConfirmationMessage
{
    /// <summary>
    /// The private history answer declares just this one code.
    /// </summary>
    public const sbyte STATUS_DOES_NOT_BELONG_ROOM = 1;

    public override int Type => MessageTypes.PRIVATE_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.PRIVATE_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<PrivateChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
