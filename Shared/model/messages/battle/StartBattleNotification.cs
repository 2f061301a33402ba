using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class StartBattleNotification : OutgoingMessage
{
    private int tick = -1;

    public override int Type => MessageTypes.START_BATTLE_NOTIFICATION;

    [Text(TextKind.Hidden)] public Battle Battle { get; set; }
    public int TickSize { get; set; }
    public bool HalfControlled { get; set; }

    /// <summary>The tick to resume at, or -1. It is never 0.</summary>
    public int Tick
    {
        get => tick;
        set => tick = value == 0 ? -1 : value;
    }
}
