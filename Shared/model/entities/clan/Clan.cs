/*
 * Extends the public view of a clan with its members, funds and battle results, and defines the
 * units in which authority is shared out. The properties are plain storage: nothing here
 * recomputes totals when a participant or a result changes.
 */
namespace com.stonecrow.vyr.entities.clan;

/// <summary>A clan as its members see it. Authority counts in hundredths of a percent.</summary>
public partial class Clan : PublicClan
{
    /// <summary>
    /// The whole, 100 percent, written as 10000 hundredths.
    /// </summary>
    public const int AUTHORITY_TOTAL = 10000;
    public const int AUTHORITY_TOP_AMOUNT = 3;
    public const int AUTHORITY_TOP_BONUS = 4;
    public const int AUTHORITY_LEADER_BONUS = 1;
    /// <summary>
    /// One percent of the whole: 100 of 10000.
    /// </summary>
    public const int AUTHORITY_STEP = 100;
    /// <summary>
    /// Turns the bonus from steps into authority units: 4 * 100 = 400, or 4 percent of
    /// AUTHORITY_TOTAL.
    /// </summary>
    public const int AUTHORITY_TOP_BONUS_TO_ADD = AUTHORITY_STEP * AUTHORITY_TOP_BONUS;

    public int WeekExperience { get; set; }
    public int MonthExperience { get; set; }
    public int WeekStars { get; set; }
    public int MonthStars { get; set; }
    public bool AvailableJoin { get; set; }
    public int CallerLevel { get; set; }
    public int CallerRank { get; set; }
    public string Description { get; set; }
    public bool Deleted { get; set; }
    /// <summary>
    /// A value type that is never null and starts at DateTime.MinValue, so Deleted is the flag to
    /// test.
    /// </summary>
    public DateTime DeleteDate { get; set; }
    [Text(TextKind.Size)] public List<ClanParticipant> Participants { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
    public int Tokens { get; set; }
    public int CreditsWW { get; set; }
    public int GoldWW { get; set; }
    public int GoldDonate { get; set; }
    public int GoldTour { get; set; }
    public int WorldWarBattles { get; set; }
    public int WorldWarWins { get; set; }
    /// <summary>
    /// A long, while TournamentExperience is an int; keep the wider type when adding the two.
    /// </summary>
    public long WorldWarExperience { get; set; }
    public int WorldWarStars { get; set; }
    public int TournamentBattles { get; set; }
    public int TournamentWins { get; set; }
    public int TournamentExperience { get; set; }
    public int TournamentStars { get; set; }
    public int TournamentBestPlace { get; set; }
    public int RankingBattles { get; set; }
    public int RankingWins { get; set; }
}
