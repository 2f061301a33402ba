/*
 * Lists a player's gold, red and blue achievement numbers for a rating.
 */
namespace com.stonecrow.vyr.entities;

public partial class RatingAchievePublicProfile : PlainRecord
{
    public RatingAchievePublicProfile()
    {
    }

    /// <summary>
    /// The order is gold, red, blue. All three are shorts, so swapped arguments compile without a
    /// warning.
    /// </summary>
    public RatingAchievePublicProfile(PublicProfile profile, short goldAchieve, short redAchieve, short blueAchieve)
    {
        Profile = profile;
        GoldAchieve = goldAchieve;
        RedAchieve = redAchieve;
        BlueAchieve = blueAchieve;
    }

    public PublicProfile Profile { get; set; }
    public short GoldAchieve { get; set; }
    public short RedAchieve { get; set; }
    public short BlueAchieve { get; set; }
}
