/*
 * Tells whether a Region is locked, with mission counts, stars and price;
 * WorldWarConfiguration.EpisodeLock carries it.
 */
namespace com.stonecrow.vyr.entities;

public partial class NextEpisodeLockInfo : StoneCrowSerializable
{
    public bool Locked { get; set; }
    public sbyte MissionCurr { get; set; }
    public sbyte MissionTotal { get; set; }
    public int Price { get; set; }
    public Region Region { get; set; }
    public int Stars { get; set; }
}
