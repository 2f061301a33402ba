/*
 * Bundles premium display switches with a star bonus, whose on/off flag is stored separately.
 */
namespace com.stonecrow.vyr.entities;

public partial class PremiumConfiguration : StoneCrowSerializable
{
    public DateTime Dt { get; set; }
    public bool GiveStarBonus { get; set; }
    public bool ShowEnemy { get; set; }
    public bool ShowPremium { get; set; }
    public int StarBonus { get; set; }
}
