namespace com.stonecrow.vyr.entities.battle;

/// <summary>The bar of the race for flags between the first two alliances.</summary>
public sealed partial class ProgressBarFlags : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Position1 { get; set; }
    public int Position2 { get; set; }
    public bool Removed { get; set; }
    public int Velocity1 { get; set; }
    public int Velocity2 { get; set; }
}
