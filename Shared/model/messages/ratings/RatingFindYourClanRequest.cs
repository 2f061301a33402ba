/*
 * Asks for the rating place of a profile's clan, sending the profile instead of the clan.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindYourClanRequest : Message
{
    public override int Type => MessageTypes.RATING_FIND_YOUR_CLAN_REQUEST;

    public int RatingId { get; set; }
    public PublicProfile Profile { get; set; }
}
