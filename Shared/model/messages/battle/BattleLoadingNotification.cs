namespace com.stonecrow.vyr.messages;

[TextAlone]
public partial class BattleLoadingNotification : OutgoingMessage
{
    public override int Type => MessageTypes.BATTLE_LOADING_NOTIFICATION;

    public int ProfileId { get; set; }
    public int Progress { get; set; }
}
