using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingPageRequest : Message
{
    public override int Type => 1900;

    public int Page { get; set; }
    public PublicProfile Profile { get; set; }
    public int RatingId { get; set; }
}
