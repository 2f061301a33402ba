namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBonusChest : GAICommand
{
    public override int EntityType => 1102;

    public int Amount { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte Radius { get; set; }
    public sbyte Type { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
