/*
 * Gives up a living building or wall in one step: execute counts the loss, works out the refund,
 * destroys the object by its kind and books the gold last.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Gives up a building or a wall; one that isn't finished yet pays back half its price.</summary>
public partial class AICommBuildingRemove : AIComm
{
    public override int Type => 5401;

    public int Bu { get; set; }

    public override short execute(Battle battle)
    {
        short result = findBuilding(battle, Bu, out BattleSide side, out IBuilding bu);
        if (result != SUCCESS)
        {
            return result;
        }

        if (bu.Life < 1)
        {
            return ERROR_NC_BU_IS_DEAD;
        }

        // Full life is that of the current level, so a building with 400 of 500 counts as lost,
        // while an intact one or a wall doesn't.
        if (bu is Building && bu.Life < bu.BuType.Levels[bu.Upg].Life)
        {
            // It would have been lost anyway.
            BattleAct.countEvent(battle, side, GAICommandCounter.COUNTER_BU_LOSE, bu.BuType.Id, bu.BuType.Category);
        }

        // Worked out before the destruction, while State still tells whether it was finished.
        // Whole division rounds down: a price of 75 pays back 37.
        int refund = bu.State == Building.STATE_BUILDING ? bu.BuType.Levels[0].Price / 2 : 0;
        bu.Life = -1;
        if (bu is Building building)
        {
            BuildingAct.destroyBuilding(battle, building, true, null);
        }
        else
        {
            WallAct.destroyWall(battle, (Wall)bu, true);
        }

        side.calcGold(battle, side.Gold + refund);
        return SUCCESS;
    }
}
