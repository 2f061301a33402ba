/*
 * Pays for the next level of a building and starts it. execute picks the level after the current
 * one, and check tests the building and the side against it. Gold is booked only after all tests,
 * then SideAct starts the work and looks at the energy demand anew.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Starts the next level of a building.</summary>
public partial class AICommBuildingUpgrade : AIComm
{
    public override int Type => 5404;

    public int Bu { get; set; }

    public override short execute(Battle battle)
    {
        short result = findBuilding(battle, Bu, out BattleSide side, out Building bu);
        if (result != SUCCESS)
        {
            return result;
        }

        // Upg is an index: with three levels, 2 is the last. This must come before the lookup of
        // Upg + 1, which would otherwise run past the list.
        if (bu.Upg >= bu.BuType.Levels.Count - 1)
        {
            return ERROR_UPGRADE_MAXIMUM;
        }

        BuildingLevelType next = bu.BuType.Levels[bu.Upg + 1];
        result = check(battle, side, bu, next);
        if (result != SUCCESS)
        {
            return result;
        }

        bu.Deploy = false;
        book(battle, side, -next.Price);
        SideAct.startUpgrade(battle, bu, 0);
        SideAct.verifyBuEnergyDemand(battle, side, bu);
        return SUCCESS;
    }

    private static short check(Battle battle, BattleSide side, Building bu, BuildingLevelType next)
    {
        if (bu.Life < 1)
        {
            return ERROR_NC_BU_IS_DEAD;
        }

        // The building type takes part in this test only if the battle has FeaturesForHQ5Balance;
        // otherwise null is passed.
        if (!SideAct.verifyContribution(battle, side, next, battle.FeaturesForHQ5Balance ? bu.BuType : null))
        {
            return ERROR_NC_BU_CONTRIBUTION;
        }

        if (!bu.Active)
        {
            return ERROR_NC_BU_CONNECTION;
        }

        // Being Active isn't enough: a building still in STATE_BUILDING, for example, is refused
        // here.
        if (bu.State != Building.STATE_ACTIVE)
        {
            return ERROR_NC_UPGRADE_STATE;
        }

        return side.Gold < next.Price ? ERROR_NC_BUY_MONEY : SUCCESS;
    }
}
