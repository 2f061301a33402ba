/*
 * Answers RatingClanPageRequest with a page of rated clans, the page number and a place.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingClanPageAnswer : ConfirmationMessage
{
    /// <summary>
    /// Reports a page that was not found through the status.
    /// </summary>
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;

    public override int Type => MessageTypes.RATING_CLAN_PAGE_ANSWER;
    public override int RequestType => MessageTypes.RATING_CLAN_PAGE_REQUEST;

    [Text(TextKind.Size)] public List<RatingPublicClan> Clans { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
}
