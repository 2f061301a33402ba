using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeEmblemRequest : Message
{
    public override int Type => 2066;

    public int Cost { get; set; }
    public ClanEmblem Emblem { get; set; }
    public int IconId { get; set; }
}
