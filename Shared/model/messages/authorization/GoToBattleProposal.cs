using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages.authorization;

public partial class GoToBattleProposal : OutgoingMessage
{
    public override int Type => MessageTypes.GO_TO_BATTLE_PROPOSAL;

    public BattleMissionDescription Description { get; set; }
    public string Host { get; set; }
    public int Port { get; set; }
    public PlayerIdentifier Identifier { get; set; }
    public string BattleSessionId { get; set; }
    public int BattleId { get; set; }
    public long StartTime { get; set; }
    public int Tick { get; set; }
    public bool UseOrdinal { get; set; }
}
