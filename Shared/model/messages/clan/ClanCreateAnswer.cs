using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCreateAnswer : ConfirmationMessage
{
    public override int Type => 2001;

    public PublicClan Clan { get; set; }
}
