/*
 * Answers RatingFindYourClanRequest with rated clans, page and place.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindYourClanAnswer : ConfirmationMessage
{
    /// <summary>
    /// The request names a profile, not a clan, so the clan lookup can fail.
    /// </summary>
    public const sbyte STATUS_CLAN_NOT_FOUND = 1;

    public override int Type => MessageTypes.RATING_FIND_YOUR_CLAN_ANSWER;
    public override int RequestType => MessageTypes.RATING_FIND_YOUR_CLAN_REQUEST;

    [Text(TextKind.Size)] public List<RatingPublicClan> Clans { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
}
