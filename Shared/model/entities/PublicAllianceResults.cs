/*
 * Groups the side results of a battle under their alliance id.
 */
namespace com.stonecrow.vyr.entities;

public partial class PublicAllianceResults : StoneCrowSerializable
{
    public int AllianceId { get; set; }
    public List<PublicBattleSideResults> Sides { get; set; }
}
