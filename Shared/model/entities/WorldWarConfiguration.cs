/*
 * Collects what a player needs for the world war: the current turn, regions, prices, top lists and
 * own standing. Access conditions sit beside them as ranks, mission counts and balances. Prices,
 * Switcher and EpisodeLock are nested objects that may be null until assigned.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class WorldWarConfiguration : StoneCrowSerializable
{
    public int BattleAward { get; set; }
    public int BattlePayment { get; set; }
    public int CampaignMissionsForPvP { get; set; }
    public NextEpisodeLockInfo EpisodeLock { get; set; }
    public int Matching2x2Available { get; set; }
    public int Matching2x2Interval { get; set; }
    public DateTime Matching2x2Start { get; set; }
    public int MatchingWaitStr { get; set; }
    public int MinimumPvPEnterBalance { get; set; }
    public int PositionClan { get; set; }
    public int PositionProfile { get; set; }
    public ProfilePvPPrices Prices { get; set; }
    /// <summary>
    /// This and the other two ProfileRank properties are object references, while RankToPvPMap is a
    /// plain int.
    /// </summary>
    public ProfileRank RankFor2x2 { get; set; }
    public ProfileRank RankForTraining { get; set; }
    public int RankToPvPMap { get; set; }
    public OrderedDictionary<int, WorldWarRegion> Regions { get; set; }
    public int ScoreClan { get; set; }
    public int ScoreProfile { get; set; }
    public WWBattleTypeSwitcher Switcher { get; set; }
    public ProfileRank SwitcherCustomRank { get; set; }
    public List<RatingPublicClan> TopClans { get; set; }
    public List<RatingPublicProfile> TopProfiles { get; set; }
    public WorldWarTurn Turn { get; set; }
    public int WinratioBattles { get; set; }
}
