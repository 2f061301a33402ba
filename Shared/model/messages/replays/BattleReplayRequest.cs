/*
 * Asks for the replay of one battle, identified by BattleId.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleReplayRequest : Message
{
    public override int Type => MessageTypes.BATTLE_REPLAY_REQUEST;

    public int BattleId { get; set; }
}
