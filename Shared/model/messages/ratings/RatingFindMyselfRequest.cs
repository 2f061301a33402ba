using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindMyselfRequest : Message
{
    public override int Type => 1920;

    public PublicProfile Profile { get; set; }
    public int RatingId { get; set; }
}
