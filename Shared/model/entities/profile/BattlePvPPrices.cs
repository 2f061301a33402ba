/*
 * Holds reward, bonus, sum and cost as independent numbers; setting one doesn't update RewardSum.
 */
namespace com.stonecrow.vyr.entities;

public partial class BattlePvPPrices : PlainRecord
{
    public int Reward { get; set; }
    public int Bonus { get; set; }
    public int RewardSum { get; set; }
    public int Cost { get; set; }
}
