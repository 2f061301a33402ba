using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Buys a unit, which joins the queue of a building.</summary>
public partial class AICommBuyUnit : AIComm
{
    public override int Type => 5405;

    /// <summary>A negative id leaves the choice of the building to the battle.</summary>
    public int Bu { get; set; }
    public int UnType { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        short result = TrainingOrder.find(
            battle, side, UnType, Bu, BuildingAct.findBarracksToBuy, out UnitType type, out Building bu);
        if (result != SUCCESS)
        {
            return result;
        }

        // The view has put the unit into the queue already, in the hope that it can be bought.
        Bu = TrainingOrder.record(battle, Bu, bu);
        battle.CommandAdd.addCommandBuildingRemoveInTryTrainQueue(bu, type, 1);
        result = check(side, bu, type);
        if (result != SUCCESS)
        {
            return result;
        }

        book(battle, side, -type.Price);
        BuildingAct.addToQueue(battle, bu, bu.Queue, type, 1, false);
        battle.CommandAdd.addCommandBuildingPutInTrainQueue(bu, type, 1);
        return SUCCESS;
    }

    private short check(BattleSide side, Building bu, UnitType type)
    {
        short result = TrainingOrder.checkOwner(side, bu);
        if (result != SUCCESS)
        {
            return result;
        }

        if (side.Gold < type.Price)
        {
            return ERROR_NC_BUY_MONEY;
        }

        if (!TrainingOrder.trains(bu))
        {
            return ERROR_BUY_INVALID_BARRACKS;
        }

        if (!bu.BuType.Levels[bu.Upg].Barracks.Exists(trained => BattleAct.compareTypeId(UnType, trained.Id, false)))
        {
            return ERROR_BUY_ILLEGAL_UNTYPE;
        }

        return type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE && bu.SiloOccupied ? ERROR_NC_BUY_SECOND_MISSILE : SUCCESS;
    }
}
