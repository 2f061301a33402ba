using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateNotification : OutgoingMessage
{
    public override int Type => 2061;

    public ClanRights Rights { get; set; }
}
