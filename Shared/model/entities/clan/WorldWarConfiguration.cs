/*
 * Brings together what a player needs for the world war: the regions and current turn, the scores
 * and places of player and clan, the top lists, and the conditions for entering battles. It makes
 * no decisions itself; the ranks, balances and times are only carried for others to compare.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class WorldWarConfiguration : PlainRecord
{
    public const int SWITCHER_REWARD_PENALTY = 20;

    public int BattlePayment { get; set; }
    public int BattleAward { get; set; }
    public int MatchingWaitStr { get; set; }
    /// <summary>
    /// Gives lookup by key and also keeps insertion order, so replacing it with a plain Dictionary
    /// would lose the order guarantee when walking the regions.
    /// </summary>
    [Text(TextKind.Hidden)] public OrderedDictionary<int, WorldWarRegion> Regions { get; set; }
    [Text(TextKind.Hidden)] public WorldWarTurn Turn { get; set; }
    public int ScoreProfile { get; set; }
    public int ScoreClan { get; set; }
    public int PositionProfile { get; set; }
    public int PositionClan { get; set; }
    [Text(TextKind.Hidden)] public List<RatingPublicProfile> TopProfiles { get; set; }
    [Text(TextKind.Hidden)] public List<RatingPublicClan> TopClans { get; set; }
    public int WinratioBattles { get; set; }
    public ProfilePvPPrices Prices { get; set; }
    public WWBattleTypeSwitcher Switcher { get; set; }
    /// <summary>
    /// A rank object, like RankForTraining and RankFor2x2, while RankToPvPMap is a bare int.
    /// </summary>
    public ProfileRank SwitcherCustomRank { get; set; }
    public NextEpisodeLockInfo EpisodeLock { get; set; }
    public int CampaignMissionsForPvP { get; set; }
    public int RankToPvPMap { get; set; }
    public ProfileRank RankForTraining { get; set; }
    public int MinimumPvPEnterBalance { get; set; }
    public DateTime Matching2x2Start { get; set; }
    /// <summary>
    /// The type does not tell the unit, so settle it before adding this to Matching2x2Start.
    /// </summary>
    public int Matching2x2Interval { get; set; }
    public int Matching2x2Available { get; set; }
    public ProfileRank RankFor2x2 { get; set; }
}
