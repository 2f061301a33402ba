using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1421;

    public List<int> BannedIdentifiers { get; set; }
    public bool Finished { get; set; }
    public List<CountryChatPost> Posts { get; set; }
}
