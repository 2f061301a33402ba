namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuildingUpgrade : AIComm
{
    public override int Type => 5404;

    public int Bu { get; set; }
}
