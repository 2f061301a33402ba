/*
 * Serializable identity record, not a message: it combines account, session and battle side with
 * the protocol and serialization versions.
 */
namespace com.stonecrow.vyr.messages;

public partial class PlayerIdentifier : StoneCrowSerializable
{
    public int AccountId { get; set; }
    public int BattleAllianceNumber { get; set; }
    public int BattleSideNumber { get; set; }
    public int ProtocolVersion { get; set; }
    public int SerializationVersion { get; set; }
    public string SessionId { get; set; }
}
