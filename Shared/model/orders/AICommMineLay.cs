namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommMineLay : AIComm
{
    public override int Type => 5305;

    public MineSetItem[] Mines { get; set; }
    public int[] Units { get; set; }
}
