using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2InviteRequest : Message
{
    public override int Type => 2630;

    public PublicProfile Profile { get; set; }
}
