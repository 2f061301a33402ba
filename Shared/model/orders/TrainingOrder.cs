using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>What buying a unit and cancelling it have in common.</summary>
internal static class TrainingOrder
{
    /// <summary>Finds the type and the building that the order means.</summary>
    /// <param name="side">May be absent, which is a fault.</param>
    /// <param name="buId">A negative one leaves the choice to the battle.</param>
    /// <param name="choose">Makes the choice; absent when there is none.</param>
    public static short find(
        Battle battle, BattleSide side, int unType, int buId, Func<Battle, BattleSide, UnitType, Building> choose,
        out UnitType type, out Building bu)
    {
        bu = null;
        type = side == null ? null : BattleAct.getEntityOrNull(battle, side.UnTypes, unType, side);
        if (type == null)
        {
            return side == null ? ERROR_INVALID_SIDE : ERROR_BUY_INVALID_UNTYPE;
        }

        if (buId < 0)
        {
            bu = choose(battle, side, type);
            return bu == null ? ERROR_NC_NO_BARRACKS_AVAILABLE : SUCCESS;
        }

        if (!battle.Dynamics.TryGetValue(buId, out Dynamic found))
        {
            return ERROR_NC_BU_DOESNT_EXIST;
        }

        bu = found as Building;
        return bu == null ? ERROR_INVALID_DYNAMICS : SUCCESS;
    }

    /// <summary>What the order names as its building afterwards: in old battles the one that was chosen for it.</summary>
    public static int record(Battle battle, int buId, Building bu) =>
        buId < 0 && battle.Version < RulesSince.ChoicesStayOpen ? bu.Id : buId;

    public static short checkOwner(BattleSide side, Building bu)
    {
        if (bu.Side != side)
        {
            return ERROR_NC_ILLEGAL_SIDE;
        }

        return bu.Life < 1 ? ERROR_NC_BU_IS_DEAD : SUCCESS;
    }

    public static bool trains(Building bu) => bu.Queue != null && bu.BuType.Levels[bu.Upg].Barracks != null;
}
