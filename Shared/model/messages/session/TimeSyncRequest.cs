/*
 * Starts a time synchronisation, numbered by RequestId for matching its answer.
 */
namespace com.stonecrow.vyr.messages;

public partial class TimeSyncRequest : Message
{
    public override int Type => MessageTypes.TIME_SYNC_REQUEST;

    public int RequestId { get; set; }
}
