/*
 * Configures the ratings: minimum level and rank, page size, the profile and clan ratings, and
 * ordered maps from numbers to names, information and categories.
 */
namespace com.stonecrow.vyr.entities;

[TextFields(
    nameof(RatingLevelMin), nameof(RatingRankMin), nameof(RatingPageSize), nameof(ProfileRatings),
    nameof(ClanRatings))]
public partial class RatingConfiguration : PlainRecord
{
    public int RatingLevelMin { get; set; }
    public int RatingRankMin { get; set; }
    public int RatingPageSize { get; set; }
    public List<int> ProfileRatings { get; set; }
    public List<int> ClanRatings { get; set; }
    /// <summary>
    /// The maps below keep their insertion order when enumerated, so the order of filling them is
    /// part of the data.
    /// </summary>
    public OrderedDictionary<int, int> RatingNames { get; set; }
    public OrderedDictionary<int, int> RatingPersonalInfo { get; set; }
    public OrderedDictionary<int, int> RatingClanInfo { get; set; }
    public OrderedDictionary<int, List<int>> MapPersonalCategories { get; set; }
    public OrderedDictionary<int, List<int>> MapClanCategories { get; set; }
    public OrderedDictionary<int, int> NameCategories { get; set; }
}
