using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatHistoryRequest : Message
{
    public override int Type => 1330;

    public long MessageId { get; set; }
    public PublicProfile Participant { get; set; }
}
