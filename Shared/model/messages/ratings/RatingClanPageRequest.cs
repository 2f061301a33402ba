using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingClanPageRequest : Message
{
    public override int Type => 1940;

    public int Page { get; set; }
    public PublicProfile Profile { get; set; }
    public int RatingId { get; set; }
}
