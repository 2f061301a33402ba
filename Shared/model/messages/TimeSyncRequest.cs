/*
 * Starts a time sync; its id ties the answer to this request.
 */
namespace com.stonecrow.vyr.messages;

public partial class TimeSyncRequest : Message
{
    public override int Type => 120;

    public int RequestId { get; set; }
}
