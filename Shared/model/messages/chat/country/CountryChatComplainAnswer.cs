using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatComplainAnswer : OutgoingMessage
{
    public override int Type => 1432;

    public CountryChatPost Post { get; set; }
}
