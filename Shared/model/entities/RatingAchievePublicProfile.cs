/*
 * Attaches three achievement numbers, stored separately by colour, to a public profile.
 */
namespace com.stonecrow.vyr.entities;

public partial class RatingAchievePublicProfile : StoneCrowSerializable
{
    public short BlueAchieve { get; set; }
    public short GoldAchieve { get; set; }
    public PublicProfile Profile { get; set; }
    public short RedAchieve { get; set; }
}
