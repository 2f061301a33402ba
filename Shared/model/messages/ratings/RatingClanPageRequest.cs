/*
 * Asks for one page of a clan rating, chosen by rating id and page, with a profile attached.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingClanPageRequest : Message
{
    public override int Type => MessageTypes.RATING_CLAN_PAGE_REQUEST;

    public int RatingId { get; set; }
    public int Page { get; set; }
    public PublicProfile Profile { get; set; }
}
