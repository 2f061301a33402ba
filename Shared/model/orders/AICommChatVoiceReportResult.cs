/*
 * Passes a player's voice chat report on as a command once the sender's side is found; StrInfo
 * isn't examined here, and no state of the side is set.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>What the voice chat of a player reports.</summary>
public partial class AICommChatVoiceReportResult : AIComm
{
    public override int Type => 5543;

    public string StrInfo { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        battle.CommandAdd.addCommandChatVoiceReportResult(side, StrInfo);
        return SUCCESS;
    }
}
