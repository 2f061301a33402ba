/*
 * Carries the cost, reward, reward sum and bonus of PvP battles.
 */
namespace com.stonecrow.vyr.entities;

public partial class BattlePvPPrices : StoneCrowSerializable
{
    public int Bonus { get; set; }
    public int Cost { get; set; }
    public int Reward { get; set; }
    public int RewardSum { get; set; }
}
