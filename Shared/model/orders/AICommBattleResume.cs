/*
 * Lets an interrupted battle continue by adding a resume command to the battle. It does not count
 * as an action of its side.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>The server lets a battle that was interrupted go on.</summary>
public partial class AICommBattleResume : AIComm
{
    public override int Type => 5550;
    public override bool ToBeCalculated => false;

    public AICommBattleResume()
    {
    }

    public AICommBattleResume(int senderTick, int side, int tick)
    {
        SenderTick = senderTick;
        SideId = side;
        Tick = tick;
    }

    public int Tick { get; set; }

    /// <summary>
    /// Looks up no side, so the order succeeds even when the side does not exist.
    /// </summary>
    public override short execute(Battle battle)
    {
        battle.CommandAdd.addCommandBattleResume();
        return SUCCESS;
    }
}
