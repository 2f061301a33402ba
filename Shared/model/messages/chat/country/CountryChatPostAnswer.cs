using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1424;

    public CountryChatPost Post { get; set; }
}
