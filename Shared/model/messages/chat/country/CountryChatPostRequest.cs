using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostRequest : Message
{
    public override int Type => 1423;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
