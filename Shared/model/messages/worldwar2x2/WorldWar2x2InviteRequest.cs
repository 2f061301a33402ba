/*
 * Asks to invite the given profile to a 2x2 battle.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2InviteRequest : Message
{
    public override int Type => MessageTypes.WW_2X2_INVITE_REQUEST;

    public PublicProfile Profile { get; set; }
}
