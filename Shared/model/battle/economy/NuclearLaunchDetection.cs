namespace com.stonecrow.vyr.entities.battle;

/// <summary>A launch that this client announces later.</summary>
public sealed partial class NuclearLaunchDetection : StoneCrowSerializable
{
    public Building Bu { get; set; }
    public bool Ok { get; set; }
    public int Tick { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
