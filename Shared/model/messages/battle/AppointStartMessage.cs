namespace com.stonecrow.vyr.messages;

public partial class AppointStartMessage : OutgoingMessage
{
    /// <summary>The battle is over already. Any other value starts it.</summary>
    public const sbyte STATUS_BATTLE_IS_FINISHED = 1;

    public AppointStartMessage()
    {
    }

    public AppointStartMessage(sbyte status)
    {
        Status = status;
    }

    public AppointStartMessage(AppointStartMessage toCopy)
    {
        Time = toCopy.Time;
        LastTick = toCopy.LastTick;
        Status = toCopy.Status;
    }

    public override int Type => MessageTypes.APPOINT_BATTLE_START;

    public long Time { get; set; }
    public int LastTick { get; set; }
    [Text(TextKind.Hidden)] public sbyte Status { get; set; }
}
