namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class Dialog : GAIActionNode
{
    public override int EntityType => 1554;

    public sbyte Color { get; set; }
    public sbyte Face { get; set; }
    public int Flags { get; set; }
    public int HeaderId { get; set; }
    public sbyte Icon { get; set; }
    public int StringId { get; set; }
    public sbyte Type { get; set; }
}
