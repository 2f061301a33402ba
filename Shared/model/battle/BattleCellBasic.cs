namespace com.stonecrow.vyr.entities.battle;

/// <summary>What a cell and a cross-cell have in common.</summary>
public partial class BattleCellBasic : StoneCrowSerializable
{
    public sbyte Back { get; set; }
    public BattleCrosscell CellSched { get; set; }
    public Dynamic Dynamic { get; set; }
    public short Height { get; set; }
    public sbyte Level { get; set; }
    public sbyte Pass { get; set; }
    public List<Dynamic> Skirts { get; set; }
}
