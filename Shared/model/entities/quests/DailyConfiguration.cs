/*
 * Sends the daily contracts together with the level and rank minimums, the replacement price and
 * the streak's day, state and prizes.
 */
namespace com.stonecrow.vyr.entities;

public partial class DailyConfiguration : PlainRecord
{
    public List<Daily> Dailies { get; set; }
    public DateTime DailyDt { get; set; }
    public int LevelMin { get; set; }
    public int RankMin { get; set; }
    public int ReplacePrice { get; set; }
    public sbyte StreakDay { get; set; }
    public sbyte StreakPrizeState { get; set; }
    /// <summary>
    /// The StreakPrize amounts are single numbers, while the Streak lists below hold a series for
    /// gold, credits and tokens.
    /// </summary>
    public int StreakPrizeCredits { get; set; }
    public int StreakPrizeTokens { get; set; }
    public int StreakPrizeGold { get; set; }
    public int StreakPrizeXp { get; set; }
    public List<int> StreakGoldList { get; set; }
    public List<int> StreakCreditsList { get; set; }
    public List<int> StreakTokensList { get; set; }
}
