/*
 * Configures the ratings: which exist for clans and profiles, how they map to categories and
 * names, page size and entry minimums.
 */
namespace com.stonecrow.vyr.entities;

public partial class RatingConfiguration : StoneCrowSerializable
{
    public List<int> ClanRatings { get; set; }
    /// <summary>
    /// An int key maps to a list of ints; the key is not a position, even though it is a number.
    /// </summary>
    public OrderedDictionary<int, List<int>> MapClanCategories { get; set; }
    public OrderedDictionary<int, List<int>> MapPersonalCategories { get; set; }
    public OrderedDictionary<int, int> NameCategories { get; set; }
    public List<int> ProfileRatings { get; set; }
    public OrderedDictionary<int, int> RatingClanInfo { get; set; }
    public int RatingLevelMin { get; set; }
    public OrderedDictionary<int, int> RatingNames { get; set; }
    public int RatingPageSize { get; set; }
    public OrderedDictionary<int, int> RatingPersonalInfo { get; set; }
    public int RatingRankMin { get; set; }
}
