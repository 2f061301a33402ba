namespace com.stonecrow.vyr.messages;

public partial class NewBattleSideConnectedNotification : OutgoingMessage
{
    public override int Type => MessageTypes.NEW_BATTLE_SIDE_CONNECTED_NOTIFICATION;

    public int AllianceNumber { get; set; }
    public int SideNumber { get; set; }
}
