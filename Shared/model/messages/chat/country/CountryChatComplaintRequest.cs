using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatComplaintRequest : Message
{
    public override int Type => 1431;

    public CountryChatPost Post { get; set; }
}
