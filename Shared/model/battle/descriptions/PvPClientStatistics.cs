/*
 * Carries the outcome of a battle between players as plain data: awards, credits and experience
 * for one side, with the figures of the sides in ResultList. Totals such as TotalCredits and
 * TotalExperience are stored, not summed from their parts, so they must be set along with them.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

public partial class PvPClientStatistics : StoneCrowSerializable
{
    public int AwardActivity { get; set; }
    public int AwardClanGold { get; set; }
    public int AwardClanPoints { get; set; }
    public int BaseExperience { get; set; }
    public int ChaosBattleRank { get; set; }
    public int ChaosBattleScore { get; set; }
    public int ChaosGloryScore { get; set; }
    public int ChaosId { get; set; }
    public int CommandsSent { get; set; }
    public int Credits { get; set; }
    public int Duration { get; set; }
    /// <summary>
    /// Held as text, like TimeCoefficient and TypeCoefficient, so it can't be used in sums without
    /// parsing.
    /// </summary>
    public string EnemyCoefficient { get; set; }
    public int EnemyExperience { get; set; }
    public bool Flee { get; set; }
    public int IfPremiumCredits { get; set; }
    public int IfPremiumExperience { get; set; }
    public int Influence { get; set; }
    public double KillScore { get; set; }
    public bool MVP { get; set; }
    public int MmrAfter { get; set; }
    public int MmrChange { get; set; }
    public int MvpCount { get; set; }
    public int PackCredits { get; set; }
    public int PackExperience { get; set; }
    public int Points { get; set; }
    public int PremiumCredits { get; set; }
    public int PremiumExperience { get; set; }
    public int Reason { get; set; }
    /// <summary>
    /// Its entries have figures of the same names as here, such as KillScore and MmrChange; nothing
    /// in this class keeps them equal.
    /// </summary>
    public List<BattleSideStatistics> ResultList { get; set; }
    public int SideId { get; set; }
    public int Stars { get; set; }
    public int State { get; set; }
    public string TimeCoefficient { get; set; }
    public int TimeExperience { get; set; }
    public int TotalCredits { get; set; }
    public int TotalExperience { get; set; }
    public string TypeCoefficient { get; set; }
    public int TypeExperience { get; set; }
    public bool Win { get; set; }
    public int WinExperience { get; set; }
}
