/*
 * Holds one side's script jump for a flag: the wait after capture, the repeat interval and the
 * target, where a negative Markup means no jump.
 */
namespace com.stonecrow.vyr.entities;

public partial class FlagJumpSide : StoneCrowSerializable
{
    public int Delay { get; set; }
    public int Interval { get; set; }
    public int Markup { get; set; }
    public int SideId { get; set; }

    public FlagJumpSide cloneMe() => (FlagJumpSide)MemberwiseClone();
}
