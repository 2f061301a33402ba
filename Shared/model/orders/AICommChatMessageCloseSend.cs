namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommChatMessageCloseSend : AIComm
{
    public override int Type => 5541;

    public bool Close { get; set; }
    public int MemberId { get; set; }
}
