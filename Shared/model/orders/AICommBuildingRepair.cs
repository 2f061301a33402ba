/*
 * Sells a repair for the price named in the order. execute finds the building, lets check refuse
 * what can't be repaired or paid, and turns the price into hit points and those into ticks. It
 * only stores the plan in bu.Repair and announces it; Life isn't raised here.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Repairs a building or a wall for a price, which may cover only a part of the damage.</summary>
public partial class AICommBuildingRepair : AIComm
{
    public override int Type => 5402;

    public int Bu { get; set; }
    public int Price { get; set; }

    public override short execute(Battle battle)
    {
        short result = findBuilding(battle, Bu, out BattleSide side, out IBuilding bu);
        if (result != SUCCESS)
        {
            return result;
        }

        BuildingLevelType level = bu.BuType.Levels[bu.Upg];
        result = check(battle, side, bu, level);
        if (result != SUCCESS)
        {
            return result;
        }

        // A share of the price buys the same share of full life: 50 of 200 at 1000 life gives 250.
        // check has made sure that Price lies between 1 and RepairPrice, so the divisor can't be
        // zero.
        int hp = Price * level.Life / level.RepairPrice;
        // Rounds up, so that a last partial tick counts: 250 points at 30 per tick give 279 / 30 =
        // 9 ticks.
        int ticks = IntMath.Div(hp + side.RepairHpPerTick - 1, side.RepairHpPerTick);
        bu.Repair = new BuildingRepair { Hp = hp, Tick = ticks };
        bu.RepairNextTick = battle.GlobalTick + level.RepairPause;
        battle.CommandAdd.addCommandBuildingRepair(bu, battle.GlobalTick, ticks);
        book(battle, side, -Price);
        return SUCCESS;
    }

    private short check(Battle battle, BattleSide side, IBuilding bu, BuildingLevelType level)
    {
        if (side.Gold < Price)
        {
            return ERROR_NC_BUY_MONEY;
        }

        if (bu.Life < 1)
        {
            return ERROR_NC_BU_IS_DEAD;
        }

        if (!bu.Active)
        {
            return ERROR_NC_BU_CONNECTION;
        }

        if (battle.GlobalTick < bu.RepairNextTick || battle.GlobalTick < bu.RepairDelayTick)
        {
            return ERROR_NC_REPAIR_TOO_SOON;
        }

        // A price of zero gets the same answer as full life, so Price is never zero after this
        // point.
        if (Price == 0 || bu.Life == level.Life)
        {
            return ERROR_NC_REPAIR_HEALTHY;
        }

        // A negative price passes the gold test above and must be stopped here, or book would add
        // gold.
        return Price < 0 || Price > level.RepairPrice ? ERROR_REPAIR_PRICE : SUCCESS;
    }
}
