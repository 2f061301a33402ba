/*
 * Moves a building's rally point: execute looks up the side and the building, turns down a dead
 * building, and hands the cell to SideAct.calcRallyPoint.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sets where the units of a building gather.</summary>
public partial class AICommBuildingRallyPoint : AIComm
{
    public override int Type => 5403;

    public int Bu { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        short result = findBuilding(battle, Bu, out BattleSide side, out Building bu);
        if (result != SUCCESS)
        {
            return result;
        }

        if (bu.Life < 1)
        {
            return ERROR_NC_BU_IS_DEAD;
        }

        // X and Y come with the order, so they are tested before SideAct works with them; a
        // refusal returns before anything has been set.
        if (!CheckAndCalc.isInside(battle.Map, X, Y))
        {
            return ERROR_RALLY_INVALID_COORD;
        }

        SideAct.calcRallyPoint(battle, side, bu, X, Y);
        return SUCCESS;
    }
}
