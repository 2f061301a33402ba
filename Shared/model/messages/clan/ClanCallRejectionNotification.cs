using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRejectionNotification : OutgoingMessage
{
    public override int Type => 2045;

    public PublicClan Clan { get; set; }
}
