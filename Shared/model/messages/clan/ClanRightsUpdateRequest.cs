using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateRequest : Message
{
    public override int Type => 2017;

    public ClanRights Rights { get; set; }
}
