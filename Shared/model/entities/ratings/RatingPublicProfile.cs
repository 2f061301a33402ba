/*
 * Puts a player in a rating with the value reached, keeping a reference to the given profile.
 */
namespace com.stonecrow.vyr.entities;

public partial class RatingPublicProfile : PlainRecord
{
    public RatingPublicProfile()
    {
    }

    public RatingPublicProfile(PublicProfile profile, int value)
    {
        Profile = profile;
        Value = value;
    }

    public PublicProfile Profile { get; set; }
    public int Value { get; set; }
}
