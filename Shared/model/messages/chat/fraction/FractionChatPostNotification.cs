using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostNotification : OutgoingMessage
{
    public override int Type => 1455;

    public FractionChatPost Post { get; set; }
}
