/*
 * Ties a LotteryItem won from a crate to a player's PublicProfile.
 */
namespace com.stonecrow.vyr.entities;

public partial class CrateWin : Entity
{
    public override int EntityType => 91;

    public int CrateType { get; set; }
    public LotteryItem LotteryItem { get; set; }
    public PublicProfile Profile { get; set; }
}
