using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatIgnoreRequest : Message
{
    public override int Type => 1361;

    public PublicProfile Participant { get; set; }
}
