using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatIgnoreRequest : Message
{
    public override int Type => 1338;

    public PublicProfile Participant { get; set; }
}
