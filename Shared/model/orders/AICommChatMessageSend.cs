namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommChatMessageSend : AIComm
{
    public override int Type => 5540;

    public short CellX { get; set; }
    public short CellY { get; set; }
    public sbyte ChatStyle { get; set; }
    public int ReceiverSideId { get; set; }
    public string SenderName { get; set; }
    public int StringId { get; set; }
    public int SubstringId { get; set; }
    public string Text { get; set; }
}
