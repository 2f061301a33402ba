/*
 * Asks for one Page of a rating, picked by RatingId, and carries a PublicProfile along.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingPageRequest : Message
{
    public override int Type => MessageTypes.RATING_PAGE_REQUEST;

    public int RatingId { get; set; }
    public int Page { get; set; }
    public PublicProfile Profile { get; set; }
}
