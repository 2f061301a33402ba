namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuildingRemove : AIComm
{
    public override int Type => 5401;

    public int Bu { get; set; }
}
