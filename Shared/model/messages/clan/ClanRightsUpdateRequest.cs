/*
 * Submits clan rights as one object, not as separate changes.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateRequest : Message
{
    public override int Type => MessageTypes.CLAN_RIGHTS_UPDATE_REQUEST;

    public ClanRights Rights { get; set; }
}
