/*
 * Groups the orders of one tick, as an entry of BattleReplay's CommandsAtTicks.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.battle;

public partial class AICommandsAtTick : Message
{
    public override int Type => 32001;

    public List<Message> Commands { get; set; }
    public int Tick { get; set; }
}
