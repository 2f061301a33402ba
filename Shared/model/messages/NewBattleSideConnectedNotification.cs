/*
 * Server message that reports a battle side through its alliance and side numbers.
 */
namespace com.stonecrow.vyr.messages;

public partial class NewBattleSideConnectedNotification : OutgoingMessage
{
    public override int Type => 5010;

    public int AllianceNumber { get; set; }
    public int SideNumber { get; set; }
}
