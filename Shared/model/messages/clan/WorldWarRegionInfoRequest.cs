using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarRegionInfoRequest : Message
{
    public override int Type => 2305;

    public Region Region { get; set; }
}
