namespace com.stonecrow.vyr.messages;

public partial class StartBattleCancellationNotification : OutgoingMessage
{
    public override int Type => MessageTypes.START_BATTLE_CANCELLED_NOTIFICATION;

    public override bool Terminal => true;
}
