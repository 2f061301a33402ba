using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyNotification : OutgoingMessage
{
    public override int Type => 2021;

    public ClanHistory History { get; set; }
}
