/*
 * Groups the results of an alliance's sides under its id.
 */
namespace com.stonecrow.vyr.entities;

public partial class PublicAllianceResults : PlainRecord
{
    public int AllianceId { get; set; }
    public List<PublicBattleSideResults> Sides { get; set; }
}
