/*
 * Collects what the client needs to run the crate lottery: who may take part, the ads settings,
 * the bonus and crate prices, and the numbers that drive the moving strip of crate items. The
 * TextFields list names the first twelve properties, which leaves out the goods map and the motion
 * settings. It uses nameof, so a renamed property must be renamed there too or the build fails.
 */
namespace com.stonecrow.vyr.entities;

[TextFields(
    nameof(LotteryDate), nameof(FreeAttemptsLeft), nameof(LevelMin), nameof(StarsMin), nameof(AdsInfo),
    nameof(AdsParams), nameof(Payer), nameof(LowRank), nameof(AdsOff), nameof(DuidNotUnique),
    nameof(LotteryBonus), nameof(BonusCratePrices))]
public partial class LotteryConfiguration : PlainRecord
{
    public DateTime LotteryDate { get; set; }
    public int FreeAttemptsLeft { get; set; }
    public int LevelMin { get; set; }
    public int StarsMin { get; set; }
    public AdsInfo AdsInfo { get; set; }
    public AdsParams AdsParams { get; set; }
    public bool Payer { get; set; }
    public bool LowRank { get; set; }
    public bool AdsOff { get; set; }
    public bool DuidNotUnique { get; set; }
    public int LotteryBonus { get; set; }
    public List<int> BonusCratePrices { get; set; }
    /// <summary>
    /// The key is a goods number and the value a crate number; the two numberings differ, so don't
    /// swap them.
    /// </summary>
    public OrderedDictionary<int, int> GoodsToCrates { get; set; }
    public float CrateVelocityMin { get; set; }
    public float CrateVelocityMax { get; set; }
    public float CrateVelocityChange { get; set; }
    public float CrateTimeMin { get; set; }
    public float CrateTimeMax { get; set; }
    public int CrateAccMax { get; set; }
    public int CrateAccMin { get; set; }
    public int CrateAccFinal { get; set; }
    public int CrateVelBeforePull { get; set; }
    public int CrateVelPull { get; set; }
    public int CrateVelPullEnd { get; set; }
    public int CrateTimePullMin { get; set; }
    public int CrateTimePullMax { get; set; }
    public int CrateItemWidth { get; set; }
    public int UwHintId { get; set; }
}
