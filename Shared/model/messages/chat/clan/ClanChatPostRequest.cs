using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostRequest : Message
{
    public override int Type => 1400;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
