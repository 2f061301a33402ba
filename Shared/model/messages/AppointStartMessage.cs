/*
 * Announces the start of an appointed battle with a status, a time and a tick.
 */
namespace com.stonecrow.vyr.messages;

public partial class AppointStartMessage : OutgoingMessage
{
    public AppointStartMessage()
    {
    }

    /// <summary>
    /// Time and LastTick stay 0 here.
    /// </summary>
    public AppointStartMessage(sbyte status)
    {
        Status = status;
    }

    /// <summary>
    /// Copies the three values into a separate message; a null toCopy throws.
    /// </summary>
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
