using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRemoveRequest : Message
{
    public override int Type => 2035;

    public PublicClan Clan { get; set; }
}
