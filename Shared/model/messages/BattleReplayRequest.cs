/*
 * Asks for the replay of the battle identified by BattleId.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleReplayRequest : Message
{
    public override int Type => 162;

    public int BattleId { get; set; }
}
