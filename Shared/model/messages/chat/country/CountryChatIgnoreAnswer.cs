using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatIgnoreAnswer : ConfirmationMessage
{
    public override int Type => 1427;

    public PublicProfile Profile { get; set; }
}
