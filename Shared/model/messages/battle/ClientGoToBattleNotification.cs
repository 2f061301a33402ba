namespace com.stonecrow.vyr.messages;

public partial class ClientGoToBattleNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLIENT_GO_TO_BATTLE_NOTIFICATION;
}
