/*
 * Passes on a 2x2 battle invitation together with a profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2Invite : OutgoingMessage
{
    /// <summary>
    /// Leaves the profile null until it is set through the property.
    /// </summary>
    public WorldWar2x2Invite()
    {
    }

    public WorldWar2x2Invite(PublicProfile profile)
    {
        Profile = profile;
    }

    public override int Type => MessageTypes.WW_2X2_INVITE;

    public PublicProfile Profile { get; set; }
}
