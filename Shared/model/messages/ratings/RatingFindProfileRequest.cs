/*
 * Asks where a given profile stands in the rating chosen by id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindProfileRequest : Message
{
    public override int Type => MessageTypes.RATING_FIND_PROFILE_REQUEST;

    public int RatingId { get; set; }
    public PublicProfile Profile { get; set; }
}
