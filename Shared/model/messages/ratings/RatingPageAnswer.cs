/*
 * Answers RatingPageRequest with a page of one rating, whose entries sit in one of three typed
 * lists.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingPageAnswer : ConfirmationMessage
{
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;
    /// <summary>
    /// Describes RatingType, not the status: 1 is the achievement rating here but page not found as
    /// a status.
    /// </summary>
    public const sbyte RATING_TYPE_COMMON = 0;
    public const sbyte RATING_TYPE_ACHIEVE = 1;
    public const sbyte RATING_TYPE_SKIRMISH = 2;

    public override int Type => MessageTypes.RATING_PAGE_ANSWER;
    public override int RequestType => MessageTypes.RATING_PAGE_REQUEST;

    [Text(TextKind.Size)] public List<RatingPublicProfile> Profiles { get; set; }
    [Text(TextKind.Size)] public List<RatingAchievePublicProfile> ProfilesAchieve { get; set; }
    [Text(TextKind.Size)] public List<SkirmishProfile> ProfilesSkirmish { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
    /// <summary>
    /// Defaults to 0, which equals RATING_TYPE_COMMON, so other ratings must set it.
    /// </summary>
    public sbyte RatingType { get; set; }
}
