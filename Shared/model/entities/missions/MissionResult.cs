/*
 * Pairs a mission's description with its stars and experience, each held in a plain and a Hard
 * version, next to credit amounts, a count and objective flags.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The player's standing on a mission of the campaign.</summary>
public partial class MissionResult : PlainRecord
{
    public MissionDescription Description { get; set; }
    public sbyte Stars { get; set; }
    public sbyte StarsHard { get; set; }
    public short Xp { get; set; }
    public short XpHard { get; set; }
    public short NextCredits { get; set; }
    public short TotalCredits { get; set; }
    public short Times { get; set; }
    public bool[] Objectives { get; set; }
}
