/*
 * Records progress in the mission that Description points to, with objectives as flags.
 */
namespace com.stonecrow.vyr.entities;

public partial class MissionResult : StoneCrowSerializable
{
    public MissionDescription Description { get; set; }
    public short NextCredits { get; set; }
    public bool[] Objectives { get; set; }
    public sbyte Stars { get; set; }
    public sbyte StarsHard { get; set; }
    public short Times { get; set; }
    public short TotalCredits { get; set; }
    /// <summary>
    /// A short tops out at 32767, below the int rewards in MissionDescription.
    /// </summary>
    public short Xp { get; set; }
    public short XpHard { get; set; }
}
