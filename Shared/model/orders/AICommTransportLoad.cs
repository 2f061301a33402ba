namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommTransportLoad : AIComm
{
    public override int Type => 5707;

    public sbyte Act { get; set; }
    public int[] Units { get; set; }
}
