namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommFightersGuard : AIComm
{
    public override int Type => 5308;

    public int[] Units { get; set; }
}
