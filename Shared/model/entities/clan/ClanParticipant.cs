/*
 * Describes one member with experience, activity, state and a rank that has two doors. Rank checks
 * what code assigns, while StoredRank writes the same field unchecked under the wire name of Rank.
 * A reader of Rank can therefore meet a number outside the named ranks.
 */
namespace com.stonecrow.vyr.entities.clan;

/// <summary>A member of a clan.</summary>
public partial class ClanParticipant : PlainRecord
{
    /// <summary>
    /// Below the range that the Rank setter takes, so assigning it there throws.
    /// </summary>
    public const int RANK_CASTAWAY = 0;
    public const int RANK_NEWBIE = 1;
    public const int RANK_ROOKIE = 2;
    public const int RANK_ORDINARY = 3;
    public const int RANK_SPECIALIST = 4;
    public const int RANK_VETERAN = 5;
    public const int RANK_ELITE = 6;
    public const int RANK_LEGENDARY = 7;
    /// <summary>
    /// States start at 1, so an unset State of 0 matches none of them.
    /// </summary>
    public const int STATE_ONLINE = 1;
    public const int STATE_IN_BATTLE = 2;
    public const int STATE_OFFLINE = 3;
    public const int STATE_IN_OB = 4;

    /// <summary>
    /// Starts at 0, so a new participant reads a rank that the setter itself would refuse.
    /// </summary>
    private int rank;

    public PublicProfile Profile { get; set; }
    public int TotalExperience { get; set; }
    public int TotalStars { get; set; }
    public int WeekExperience { get; set; }
    public int WeekStars { get; set; }
    public int Authority { get; set; }

    /// <summary>From <see cref="RANK_NEWBIE"/> to <see cref="RANK_LEGENDARY"/>; anything else is refused.</summary>
    public int Rank
    {
        get => rank;
        // 1 and 7 pass, 0 and 8 throw. The throw comes before the assignment, so the old rank
        // stays.
        set => rank = value is >= RANK_NEWBIE and <= RANK_LEGENDARY ? value : throw new StoneCrowRunTimeException();
    }

    public sbyte AuthorityBonus { get; set; }
    public int Stage { get; set; }
    public int State { get; set; }
    public int SeasonActivity { get; set; }
    public int WeeklyActivity { get; set; }
    public DateTime LastLogin { get; set; }
    public int Winratio { get; set; }

    // A member of a rank unknown here must not cost the whole message.
    [Wire(nameof(Rank))]
    internal int StoredRank
    {
        get => rank;
        // Must stay without a check: going through Rank would throw on an unknown number.
        set => rank = value;
    }
}
