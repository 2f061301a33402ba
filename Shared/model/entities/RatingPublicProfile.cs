/*
 * Pairs a public profile with its rating value, an int here.
 */
namespace com.stonecrow.vyr.entities;

public partial class RatingPublicProfile : StoneCrowSerializable
{
    public PublicProfile Profile { get; set; }
    public int Value { get; set; }
}
