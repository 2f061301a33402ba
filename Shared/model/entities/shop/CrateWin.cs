namespace com.stonecrow.vyr.entities;

/// <summary>A prize that a player won.</summary>
public partial class CrateWin : Entity
{
    public override int EntityType => EntityTypes.CRATE_WIN;

    public PublicProfile Profile { get; set; }
    public int CrateType { get; set; }
    public LotteryItem LotteryItem { get; set; }
}
