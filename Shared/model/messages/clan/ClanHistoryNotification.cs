using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryNotification : OutgoingMessage
{
    public override int Type => 2063;

    public ClanHistory History { get; set; }
}
