using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.battle.aicomm;

public abstract partial class AIComm : Message
{
    public int GraphicsTick { get; set; } = -1;
    public int SenderTick { get; set; } = -1;
    public int SideId { get; set; } = -1;
}
