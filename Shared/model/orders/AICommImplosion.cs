/*
 * Marks an enemy building for demolition and assigns saboteurs to it. execute takes the building
 * from the battle's Dynamics or, if it is gone, rebuilds it from the order, and checkBuilding
 * decides whether it may be a target. The units are then filtered to living saboteurs, and the
 * building joins the ImplosionSet of exactly this group or a new one from begin. Nothing is marked
 * until all tests have passed.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends saboteurs to blow up an enemy building.</summary>
public partial class AICommImplosion : AIComm
{
    public override int Type => 5500;

    public int BuId { get; set; }
    public int ObjTypeId { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // The coordinates of the order matter only for a building that is gone, so they are tested
        // only then.
        bool gone = !battle.Dynamics.TryGetValue(BuId, out Dynamic found);
        if (gone && !CheckAndCalc.isInside(battle.Map, X, Y))
        {
            return ERROR_INVALID_COORDINATE;
        }

        // An id that belongs to something other than a building becomes null through the cast, and
        // checkBuilding refuses it like an unknown one.
        Building bu = gone ? rememberBuilding(battle, side) : found as Building;
        short result = checkBuilding(bu, side);
        if (result != SUCCESS)
        {
            return result;
        }

        result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        // Dead units and other types are dropped silently; the order fails only if nobody is left.
        // The shortened list is also what a new set keeps as its Units.
        units.RemoveAll(un => un.Life < 1 || un.UnType.Type != UnitType.UNIT_TYPE_SABOTEUR);
        if (units.Count == 0)
        {
            return ERROR_NC_IMPLOSION_NO_ONE;
        }

        // The group must be the same, in any order: units 1 and 2 match 2 and 1, but not 1 and 3,
        // nor 1, 2 and 3.
        ImplosionSet set = side.ImplosionSets?.Find(
            running => running.Units.Count == units.Count && running.Units.TrueForAll(units.Contains));
        // From now on checkBuilding answers a further order for this building with
        // ERROR_NC_IMPLOSION_ALREADY.
        bu.ImplosionStage = Building.IMPLOSION_MARKED;
        bu.ImplosionAlliance = side.Alliance;
        (set ?? begin(battle, units)).Buildings.Add(bu);
        return SUCCESS;
    }

    private static short checkBuilding(Building bu, BattleSide side)
    {
        if (bu == null)
        {
            return ERROR_IMPLOSION_BU_INVALID;
        }

        // Alliances are compared, not sides, so an ally's building is refused as well.
        if (bu.Alliance == side.Alliance)
        {
            return ERROR_IMPLOSION_BU_ILLEGAL;
        }

        return bu.ImplosionStage == Building.IMPLOSION_NONE ? SUCCESS : ERROR_NC_IMPLOSION_ALREADY;
    }

    /// <summary>
    /// Links both ways: the set holds the units, and each unit lists the set. Each unit also gets
    /// the implosion task and confirms the order.
    /// </summary>
    private static ImplosionSet begin(Battle battle, List<Unit> units)
    {
        var set = new ImplosionSet { Units = units };
        foreach (Unit un in units)
        {
            un.ImplosionSets ??= [];
            un.ImplosionSets.Add(set);
            un.DestX = un.ObjX;
            un.DestY = un.ObjY;
            UnitAct.setUnTask(battle, un, Unit.TASK_IMPLOSION);
            UnitOrders.acknowledge(battle, un);
        }

        return set;
    }

    /// <summary>The saboteurs find out for themselves that the building is gone.</summary>
    private Building rememberBuilding(Battle battle, BattleSide side)
    {
        BattleSide owner = findFormerOwner(battle, side, ObjTypeId, out BuildingType type);
        // Without a former owner the result is null and the order fails in checkBuilding. The new
        // object carries the id and place from the order and isn't added to Dynamics here.
        return owner == null ? null : new Building
        {
            Id = BuId,
            BuType = type,
            X = X,
            Y = Y,
            Side = owner,
            Alliance = owner.Alliance,
            Visible = new sbyte[battle.AllianceCount],
        };
    }
}
