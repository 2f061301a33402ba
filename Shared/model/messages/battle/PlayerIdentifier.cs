namespace com.stonecrow.vyr.messages;

public partial class PlayerIdentifier : PlainRecord
{
    public PlayerIdentifier()
    {
    }

    public PlayerIdentifier(int battleSideNumber, int battleAllianceNumber, string sessionId)
    {
        BattleSideNumber = battleSideNumber;
        BattleAllianceNumber = battleAllianceNumber;
        SessionId = sessionId;
    }

    public int BattleSideNumber { get; set; }
    public int BattleAllianceNumber { get; set; }
    [Secret] public string SessionId { get; set; }
    [Text(TextKind.Hidden)] public int ProtocolVersion { get; set; }
    [Text(TextKind.Hidden)] public int SerializationVersion { get; set; }
    [Text(TextKind.Hidden)] public int AccountId { get; set; }
}
