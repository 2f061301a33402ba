using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeNotification : OutgoingMessage
{
    public override int Type => 2014;

    public PublicClan Clan { get; set; }
}
