/*
 * Carries the lottery's settings: the figures for a crate's movement, the bonus crate prices, the
 * ad settings, and the player's standing, such as free attempts left and lowest level.
 */
namespace com.stonecrow.vyr.entities;

public partial class LotteryConfiguration : StoneCrowSerializable
{
    public AdsInfo AdsInfo { get; set; }
    public bool AdsOff { get; set; }
    public AdsParams AdsParams { get; set; }
    public List<int> BonusCratePrices { get; set; }
    public int CrateAccFinal { get; set; }
    public int CrateAccMax { get; set; }
    public int CrateAccMin { get; set; }
    public int CrateItemWidth { get; set; }
    public float CrateTimeMax { get; set; }
    public float CrateTimeMin { get; set; }
    public int CrateTimePullMax { get; set; }
    public int CrateTimePullMin { get; set; }
    public int CrateVelBeforePull { get; set; }
    public int CrateVelPull { get; set; }
    public int CrateVelPullEnd { get; set; }
    public float CrateVelocityChange { get; set; }
    public float CrateVelocityMax { get; set; }
    public float CrateVelocityMin { get; set; }
    public bool DuidNotUnique { get; set; }
    public int FreeAttemptsLeft { get; set; }
    /// <summary>
    /// Maps one int to another, so a goods key leads to a single crate number, though several goods
    /// may share a crate.
    /// </summary>
    public OrderedDictionary<int, int> GoodsToCrates { get; set; }
    public int LevelMin { get; set; }
    public int LotteryBonus { get; set; }
    /// <summary>
    /// A value type: left unset it reads as DateTime.MinValue, not null, so a null check can't tell
    /// that it is missing.
    /// </summary>
    public DateTime LotteryDate { get; set; }
    public bool LowRank { get; set; }
    public bool Payer { get; set; }
    public int StarsMin { get; set; }
    public int UwHintId { get; set; }
}
