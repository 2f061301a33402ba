/*
 * Asks where a given clan stands in the rating chosen by id.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindClanRequest : Message
{
    public override int Type => MessageTypes.RATING_FIND_CLAN_REQUEST;

    public int RatingId { get; set; }
    public PublicClan Clan { get; set; }
}
