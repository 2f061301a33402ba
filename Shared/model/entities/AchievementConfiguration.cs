/*
 * Groups three whole numbers for achievements: Blue, Gold and Red.
 */
namespace com.stonecrow.vyr.entities;

public partial class AchievementConfiguration : StoneCrowSerializable
{
    public int Blue { get; set; }
    public int Gold { get; set; }
    public int Red { get; set; }
}
