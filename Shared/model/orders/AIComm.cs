using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.battle.aicomm;

public abstract partial class AIComm : Message
{
    public int GraphicsTick { get; set; } = -1;
    public int SenderTick { get; set; } = -1;
    public int SideId { get; set; } = -1;

    /// <summary>The order couldn't be read back; only the digest order looks at it.</summary>
    [SerializationIgnore]
    public bool FailedBySerialization { get; set; }

    /// <summary>Whether the order counts as an action of its side.</summary>
    public virtual bool ToBeCalculated => true;

    /// <summary>
    /// Checks the order against the battle and applies it. Returns one of <see cref="AICommErrorCodes"/>;
    /// depends on nothing but the order and the battle, and never throws, whatever the order holds.
    /// </summary>
    public virtual short execute(Battle battle) => throw new NotImplementedException();

    public override string ToString() => GetType().Name + "{senderTick=" + SenderTick + ", graphicsTick=" + GraphicsTick + ", side=" + SideId + "} ";
}
