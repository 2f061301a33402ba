using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1430;

    public bool Finished { get; set; }
    public List<CountryChatPost> Posts { get; set; }
}
