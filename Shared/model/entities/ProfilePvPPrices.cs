/*
 * Gathers PvP costs, rewards and bonuses, with a BattlePvPPrices object each for skirmish, tour
 * and WW.
 */
namespace com.stonecrow.vyr.entities;

public partial class ProfilePvPPrices : StoneCrowSerializable
{
    public int Bonus { get; set; }
    public int BonusWW { get; set; }
    public int ClanBonus { get; set; }
    public int Cost { get; set; }
    public int FirstWinBonus { get; set; }
    public int FirstWinBonusPossible { get; set; }
    public int PremiumBonus { get; set; }
    public BattlePvPPrices PricesSkirmish { get; set; }
    public BattlePvPPrices PricesTour { get; set; }
    public BattlePvPPrices PricesWW { get; set; }
    public int Reward { get; set; }
    /// <summary>
    /// Stored, not computed: changing Reward or a bonus leaves this sum as it was, and the same
    /// holds for RewardSumWW and RewardWW.
    /// </summary>
    public int RewardSum { get; set; }
    public int RewardSumWW { get; set; }
    public int RewardWW { get; set; }
    public int SwitcherPercDecr { get; set; }
    public int TournamentCostMult { get; set; }
    public sbyte WinratioCurrent { get; set; }
}
