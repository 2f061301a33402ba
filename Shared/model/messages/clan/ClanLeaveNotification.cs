using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveNotification : OutgoingMessage
{
    public override int Type => 2011;

    public PublicProfile Participant { get; set; }
}
