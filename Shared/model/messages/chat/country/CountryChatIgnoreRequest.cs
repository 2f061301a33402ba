using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatIgnoreRequest : Message
{
    public override int Type => 1426;

    public PublicProfile Participant { get; set; }
}
