using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyRequest : Message
{
    public override int Type => 2019;

    public PublicProfile Profile { get; set; }
}
