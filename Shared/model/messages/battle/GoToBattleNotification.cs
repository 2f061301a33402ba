using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class GoToBattleNotification : OutgoingMessage
{
    public override int Type => MessageTypes.GO_TO_BATTLE_NOTIFICATION;

    public int BattleId { get; set; }
    public int Port { get; set; }
    public string Host { get; set; }
    public string BattleSessionId { get; set; }
    public PlayerIdentifier Identifier { get; set; }
    public bool UseOrdinal { get; set; }
    public BattleMissionDescription Description { get; set; }
}
