using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindProfileRequest : Message
{
    public override int Type => 1930;

    public PublicProfile Profile { get; set; }
    public int RatingId { get; set; }
}
