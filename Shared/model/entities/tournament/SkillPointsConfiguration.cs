/*
 * Holds a player's skill points, the skills by number, the reset price and the settings for
 * spending points.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillPointsConfiguration : PlainRecord
{
    public short SkillPoints { get; set; }
    public OrderedDictionary<int, sbyte> Skills { get; set; }
    public int ResetPrice { get; set; }
    public int SpendPointsBase { get; set; }
    public int SpendPointsInc { get; set; }
    public int SpendPointsStep { get; set; }
    public int SpendPointsMax { get; set; }
}
