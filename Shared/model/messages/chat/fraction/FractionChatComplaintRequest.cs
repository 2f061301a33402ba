using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatComplaintRequest : Message
{
    public override int Type => 1461;

    public FractionChatPost Post { get; set; }
}
