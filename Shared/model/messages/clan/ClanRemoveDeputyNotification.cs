using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyNotification : OutgoingMessage
{
    public override int Type => 2024;

    public ClanHistory History { get; set; }
}
