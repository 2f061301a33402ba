namespace com.stonecrow.vyr.entities;

/// <summary>What it takes to open the next region of the campaign.</summary>
public partial class NextEpisodeLockInfo : PlainRecord
{
    public Region Region { get; set; }
    public sbyte MissionCurr { get; set; }
    public sbyte MissionTotal { get; set; }
    public int Stars { get; set; }
    public int Price { get; set; }
    public bool Locked { get; set; }
}
