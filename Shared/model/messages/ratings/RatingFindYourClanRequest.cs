using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindYourClanRequest : Message
{
    public override int Type => 1960;

    public PublicProfile Profile { get; set; }
    public int RatingId { get; set; }
}
