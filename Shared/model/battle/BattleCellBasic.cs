namespace com.stonecrow.vyr.entities.battle;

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
