using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderAnswer : ConfirmationMessage
{
    public override int Type => 2055;

    public PublicProfile Profile { get; set; }
}
