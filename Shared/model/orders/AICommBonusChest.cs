namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBonusChest : AIComm
{
    public override int Type => 5502;

    public int ChestId { get; set; }
    public int Tick { get; set; }
}
