namespace com.stonecrow.vyr.messages;

public partial class BattleLoadingRequest : Message
{
    public override int Type => MessageTypes.BATTLE_LOADING_REQUEST;

    public int ProfileId { get; set; }
    public int Progress { get; set; }
}
