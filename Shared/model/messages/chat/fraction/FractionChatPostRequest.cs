/*
 * Submits text to fraction chat with a receiver profile and a flag marked Hidden for text.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_POST_REQUEST;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
    [Text(TextKind.Hidden)] public bool Free { get; set; }
}
