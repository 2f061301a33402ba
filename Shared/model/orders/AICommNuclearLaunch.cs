namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommNuclearLaunch : AIComm
{
    public override int Type => 5501;

    public short X { get; set; }
    public short Y { get; set; }
}
