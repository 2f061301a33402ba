/*
 * Keys a set of ratios by kind, round and level. The ratios are strings, so they need parsing
 * before any arithmetic.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A matchmaking setting for a kind of battle, a round and a level.</summary>
public class MatchingConfig
{
    /// <summary>
    /// A numbering of its own, not that of MissionDescription: 3 is a ranking 2v2 here but TYPE_PVP
    /// there.
    /// </summary>
    public const int TYPE_RANKING_1V1 = 1;
    public const int TYPE_PVP_1V1 = 2;
    public const int TYPE_RANKING_2V2 = 3;
    public const int TYPE_PVP_2V2 = 4;
    public const int TYPE_TOURNAMENT = 5;
    public const int TYPE_PVP_1V1_ROBOT = 6;

    public int Id { get; set; }
    public int Type { get; set; }
    public int Round { get; set; }
    public int Level { get; set; }
    public int RankingStars { get; set; }
    public string RankingWinRatio { get; set; }
    public string PvpWinRatio { get; set; }
    public string TourWinRatio { get; set; }
    public string TourWinningStreakRatio { get; set; }
}
