/*
 * Asks about one Region; WorldWarRegionInfoAnswer replies, paired through this Type.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarRegionInfoRequest : Message
{
    public override int Type => MessageTypes.WORLD_WAR_REGION_INFO_REQUEST;

    public Region Region { get; set; }
}
