using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindClanRequest : Message
{
    public override int Type => 1970;

    public PublicClan Clan { get; set; }
    public int RatingId { get; set; }
}
