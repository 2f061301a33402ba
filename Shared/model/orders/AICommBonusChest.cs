/*
 * Opens a bonus chest for a side, judged by the tick the order names and not by the current one. A
 * delayed order can therefore still succeed if the chest was active for the side at that tick.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Takes a chest that units of the side stood at when the player saw it.</summary>
public partial class AICommBonusChest : AIComm
{
    public override int Type => 5502;

    public int ChestId { get; set; }
    public int Tick { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // The tick comes with the order, so it must lie between 0 and the current tick.
        if (Tick < 0 || Tick > battle.GlobalTick)
        {
            return ERROR_CHEST_TICK_INVALID;
        }

        BonusChest chest = battle.Chests.Find(found => found.Id == ChestId);
        // One pattern rejects both an unknown chest and an empty one.
        if (chest is not { Empty: false })
        {
            return ERROR_NC_CHEST_INVALID_OR_EMPTY;
        }

        // Either the current or the past period will do, both ends included. With a past period of
        // 100 to 200, tick 200 passes and 201 does not.
        if (!isWithin(chest.ActiveFrom, chest.Active) && !isWithin(chest.ActivePastFrom, chest.ActivePastTo))
        {
            return ERROR_NC_CHEST_NOT_ACTIVE;
        }

        BonusChestAct.activateChest(battle, chest, side, false);
        return SUCCESS;
    }

    /// <summary>Chests keep times for the usual sides only.</summary>
    private bool isWithin(int[] from, int[] to) =>
        (uint)SideId < (uint)from.Length && SideId < to.Length && Tick >= from[SideId] && Tick <= to[SideId];
}
