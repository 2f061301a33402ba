/*
 * Server answer to TimeSyncRequest with receive and send timestamps and the server's time.
 */
namespace com.stonecrow.vyr.messages;

public partial class TimeSyncAnswer : OutgoingMessage
{
    public override int Type => 121;

    public long ReceiveTimestamp { get; set; }
    /// <summary>
    /// Matches the RequestId of the request.
    /// </summary>
    public int RequestId { get; set; }
    public long SendTimestamp { get; set; }
    public DateTime ServerTime { get; set; }
}
