/*
 * Gives the percentage points that each category adds to later boost durations, up to
 * MaxBoostBonus.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BoostBonusInfo : StoneCrowSerializable
{
    public int BlueBoostBonus { get; set; }
    public int GoldBoostBonus { get; set; }
    public int MaxBoostBonus { get; set; }
    public int RedBoostBonus { get; set; }
}
