/*
 * Asks for the sender's place in the rating chosen by id, passing the profile explicitly.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindMyselfRequest : Message
{
    public override int Type => MessageTypes.RATING_FIND_MYSELF_REQUEST;

    public int RatingId { get; set; }
    public PublicProfile Profile { get; set; }
}
