using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostNotification : OutgoingMessage
{
    public override int Type => 1425;

    public CountryChatPost Post { get; set; }
}
