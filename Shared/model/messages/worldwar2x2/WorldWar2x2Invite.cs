using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2Invite : OutgoingMessage
{
    public override int Type => 2632;

    public PublicProfile Profile { get; set; }
}
