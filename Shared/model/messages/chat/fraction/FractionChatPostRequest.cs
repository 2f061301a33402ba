using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostRequest : Message
{
    public override int Type => 1453;

    public bool Free { get; set; }
    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
