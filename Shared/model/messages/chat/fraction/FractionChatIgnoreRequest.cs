using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatIgnoreRequest : Message
{
    public override int Type => 1456;

    public PublicProfile Profile { get; set; }
}
