namespace com.stonecrow.vyr.entities.battle;

/// <summary>A rectangle in which the units of one side are counted.</summary>
public sealed partial class GatherArea : StoneCrowSerializable
{
    public sbyte Amount { get; set; }
    public int H { get; set; }
    public BattleSide Side { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
