/*
 * Gathers the player's PvP prices: one BattlePvPPrices record each for WW, Tour and Skirmish, with
 * bonuses and modifiers that stand apart from them.
 */
namespace com.stonecrow.vyr.entities;

public partial class ProfilePvPPrices : PlainRecord
{
    public sbyte WinratioCurrent { get; set; }
    public BattlePvPPrices PricesWW { get; set; }
    public BattlePvPPrices PricesTour { get; set; }
    public BattlePvPPrices PricesSkirmish { get; set; }
    public int ClanBonus { get; set; }
    public int PremiumBonus { get; set; }
    public int SwitcherPercDecr { get; set; }
    public int FirstWinBonus { get; set; }
    public int FirstWinBonusPossible { get; set; }
    /// <summary>
    /// These flat amounts are stored separately from the three records above. Changing one side
    /// leaves the other as it was, so code that sets both must keep them in step.
    /// </summary>
    [Text(TextKind.Hidden)] public int Reward { get; set; }
    [Text(TextKind.Hidden)] public int Bonus { get; set; }
    [Text(TextKind.Hidden)] public int RewardSum { get; set; }
    [Text(TextKind.Hidden)] public int RewardWW { get; set; }
    [Text(TextKind.Hidden)] public int BonusWW { get; set; }
    [Text(TextKind.Hidden)] public int RewardSumWW { get; set; }
    [Text(TextKind.Hidden)] public int Cost { get; set; }
    [Text(TextKind.Hidden)] public int TournamentCostMult { get; set; }
}
