/*
 * Answers RatingFindProfileRequest with the requested profile, its page and place, and three lists
 * that differ by kind of rating entry.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindProfileAnswer : ConfirmationMessage
{
    public const sbyte STATUS_PROFILE_NOT_FOUND = 1;

    public override int Type => MessageTypes.RATING_FIND_PROFILE_ANSWER;
    public override int RequestType => MessageTypes.RATING_FIND_PROFILE_REQUEST;

    /// <summary>
    /// The three lists hold unrelated element types, so a reader must pick the one that fits
    /// RatingType.
    /// </summary>
    [Text(TextKind.Size)] public List<RatingPublicProfile> Profiles { get; set; }
    [Text(TextKind.Size)] public List<RatingAchievePublicProfile> ProfilesAchieve { get; set; }
    [Text(TextKind.Size)] public List<SkirmishProfile> ProfilesSkirmish { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
    [Text(TextKind.Hidden)] public sbyte RatingType { get; set; }
    public PublicProfile ProfileRequest { get; set; }
}
