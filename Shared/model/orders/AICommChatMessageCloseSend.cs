/*
 * Keeps, for each side, the ids of the members whose messages it has closed; execute adds or
 * removes one id.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>A player no longer wants to read another one, or does so again.</summary>
public partial class AICommChatMessageCloseSend : AIComm
{
    public override int Type => 5541;

    public bool Close { get; set; }
    public int MemberId { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        if (Close)
        {
            side.ChatMessageCloseIds.Add(MemberId);
        }
        else
        {
            side.ChatMessageCloseIds.Remove(MemberId);
        }

        // The ids are updated whichever side sent the order, but the command is issued only if
        // that side is the battle's own.
        if (side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandChatMessageCloseSend();
        }

        return SUCCESS;
    }
}
