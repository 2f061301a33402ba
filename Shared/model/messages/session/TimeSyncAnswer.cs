/*
 * Answers TimeSyncRequest with receive and send timestamps and the server's time.
 */
namespace com.stonecrow.vyr.messages;

public partial class TimeSyncAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.TIME_SYNC_ANSWER;
    public override int RequestType => MessageTypes.TIME_SYNC_REQUEST;

    /// <summary>
    /// Same field as in the request, allowing the two to be paired.
    /// </summary>
    public int RequestId { get; set; }
    public long ReceiveTimestamp { get; set; }
    public long SendTimestamp { get; set; }
    public DateTime ServerTime { get; set; }
}
