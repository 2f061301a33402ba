namespace com.stonecrow.vyr.entities.battle;

/// <summary>One mine of an order to lay several.</summary>
public sealed partial class MineLaying : StoneCrowSerializable
{
    public Mine Mine { get; set; }
    public MineType Type { get; set; }
    public Unit Un { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
