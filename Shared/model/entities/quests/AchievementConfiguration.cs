/*
 * Holds three achievement numbers, one for each colour.
 */
namespace com.stonecrow.vyr.entities;

public partial class AchievementConfiguration : PlainRecord
{
    public AchievementConfiguration()
    {
    }

    /// <summary>
    /// The order is blue, red, gold, the reverse of RatingAchievePublicProfile's constructor.
    /// </summary>
    public AchievementConfiguration(int blue, int red, int gold)
    {
        Blue = blue;
        Red = red;
        Gold = gold;
    }

    public int Blue { get; set; }
    public int Red { get; set; }
    public int Gold { get; set; }
}
