/*
 * Holds a date, two display switches and the star bonus with its own switch, apart from its
 * amount.
 */
namespace com.stonecrow.vyr.entities;

public partial class PremiumConfiguration : PlainRecord
{
    public DateTime Dt { get; set; }
    public bool ShowEnemy { get; set; }
    public bool ShowPremium { get; set; }
    public bool GiveStarBonus { get; set; }
    public int StarBonus { get; set; }
}
