/*
 * Passes on one profile's loading Progress, mirroring the fields of BattleLoadingRequest.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleLoadingNotification : OutgoingMessage
{
    public override int Type => 5151;

    public int ProfileId { get; set; }
    public int Progress { get; set; }
}
