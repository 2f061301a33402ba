using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatReadRequest : Message
{
    public override int Type => 1335;

    public PrivateChatPost Post { get; set; }
}
