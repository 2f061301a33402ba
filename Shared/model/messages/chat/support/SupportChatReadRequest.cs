using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatReadRequest : OutgoingMessage
{
    public override int Type => 1389;

    public SupportChatPost Post { get; set; }
}
