/*
 * Carries a point, a position, a tick, a weight and a flag as plain data, without checks.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class PathGoAroundCrossSwitchInfo : StoneCrowSerializable
{
    public int GaPos { get; set; }
    public bool SwitchCross { get; set; }
    public int SwitchX { get; set; }
    public int SwitchY { get; set; }
    public int Tick { get; set; }
    public int Weight { get; set; }
}
