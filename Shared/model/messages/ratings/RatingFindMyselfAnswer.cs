/*
 * Returns the page and place of a profile's own rating entry, with separate lists for common,
 * achievement and skirmish ratings.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindMyselfAnswer : ConfirmationMessage
{
    public override int Type => 1921;

    public int Page { get; set; }
    public int Place { get; set; }
    public List<RatingPublicProfile> Profiles { get; set; }
    public List<RatingAchievePublicProfile> ProfilesAchieve { get; set; }
    public List<SkirmishProfile> ProfilesSkirmish { get; set; }
    /// <summary>
    /// RatingPageAnswer declares the RATING_TYPE values.
    /// </summary>
    public sbyte RatingType { get; set; }
}
