using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderNotification : OutgoingMessage
{
    public override int Type => 2062;

    public ClanHistory History { get; set; }
}
