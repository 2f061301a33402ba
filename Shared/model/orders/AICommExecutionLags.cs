/*
 * Carries a client's measured delays into the battle, where execute only passes them on as a
 * command.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>How late a client got the orders of some ticks, in milliseconds.</summary>
public partial class AICommExecutionLags : AIComm
{
    public override int Type => 5705;
    public override bool ToBeCalculated => false;

    public AICommExecutionLags()
    {
    }

    /// <summary>
    /// Fills a report in one go; the sender's tick and side go into the members inherited from
    /// AIComm.
    /// </summary>
    public AICommExecutionLags(int senderTick, int side, int firstTick, int[] lags)
    {
        SenderTick = senderTick;
        SideId = side;
        FirstTick = firstTick;
        Lags = lags;
    }

    public int FirstTick { get; set; }
    public int[] Lags { get; set; }

    public override short execute(Battle battle)
    {
        // No side is looked up, so SideId is passed on as it came.
        battle.CommandAdd.addCommandExecutionLags(SideId, FirstTick, Lags);
        return SUCCESS;
    }
}
