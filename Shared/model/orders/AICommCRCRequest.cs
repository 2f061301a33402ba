/*
 * Answers a request for the data behind a digest by issuing a command with what the battle keeps
 * for that tick.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>The server asks everybody for what a digest was made from.</summary>
public partial class AICommCRCRequest : AIComm
{
    public override int Type => 5703;
    public override bool ToBeCalculated => false;

    public int Tick { get; set; }

    public override short execute(Battle battle)
    {
        if (findSide(battle) == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // findDigest can return null, as AICommCRC tests for, and that null is then passed on.
        battle.CommandAdd.addCommandCRCInfo(BattleAct.findDigest(battle, Tick));
        return SUCCESS;
    }
}
