namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitBombersTargeting : AIComm
{
    public override int Type => 5306;

    public int[] Units { get; set; }
    public int X1 { get; set; }
    public int X2 { get; set; }
    public int Y1 { get; set; }
    public int Y2 { get; set; }
}
