using com.stonecrow.vyr.messages;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

public abstract partial class AIComm : Message
{
    public int GraphicsTick { get; set; } = -1;
    public int SenderTick { get; set; } = -1;
    public int SideId { get; set; } = -1;

    /// <summary>The order couldn't be read back; only the digest order looks at it.</summary>
    [SerializationIgnore]
    public bool FailedBySerialization { get; set; }

    /// <summary>Whether the order counts as an action of its side.</summary>
    public virtual bool ToBeCalculated => true;

    /// <summary>
    /// Checks the order against the battle and applies it. Returns one of <see cref="AICommErrorCodes"/>;
    /// depends on nothing but the order and the battle, and never throws, whatever the order holds.
    /// </summary>
    public abstract short execute(Battle battle);

    public override string ToString() => GetType().Name + "{senderTick=" + SenderTick + ", graphicsTick=" + GraphicsTick + ", side=" + SideId + "} ";

    /// <summary>The side that gives the order; absent when the battle has no such side.</summary>
    protected BattleSide findSide(Battle battle) => battle.Sides.GetValueOrDefault(SideId);

    /// <summary>
    /// Collects the units that an order names, dead ones too; ids of what is gone are passed over. On a fault the units
    /// named before it have been collected.
    /// </summary>
    /// <param name="side">May be absent, which is a fault.</param>
    /// <param name="ids">May be absent.</param>
    protected static short findUnits(Battle battle, BattleSide side, int[] ids, out List<Unit> units)
    {
        units = [];
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        foreach (int id in ids ?? [])
        {
            if (!battle.Dynamics.TryGetValue(id, out Dynamic found))
            {
                continue;
            }

            if (found is not Unit un)
            {
                return ERROR_INVALID_DYNAMICS;
            }

            if (un.Side != side)
            {
                return ERROR_NC_ILLEGAL_SIDE;
            }

            if (!units.Contains(un))
            {
                units.Add(un);
            }
        }

        return SUCCESS;
    }

    /// <summary>As the other one, for an order that also points at a cell of the map.</summary>
    protected short findUnits(Battle battle, int x, int y, int[] ids, out List<Unit> units)
    {
        units = [];
        BattleSide side = findSide(battle);
        return side != null && !CheckAndCalc.isInside(battle.Map, x, y)
            ? ERROR_INVALID_COORDINATE
            : findUnits(battle, side, ids, out units);
    }

    /// <summary>Finds a building, or with <see cref="IBuilding"/> also a wall, of the side that gives the order.</summary>
    protected short findBuilding<T>(Battle battle, int id, out BattleSide side, out T building)
        where T : class, IBuilding
    {
        building = null;
        side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        if (!battle.Dynamics.TryGetValue(id, out Dynamic found))
        {
            return ERROR_NC_BU_DOESNT_EXIST;
        }

        building = found as T;
        return building == null ? ERROR_INVALID_DYNAMICS : building.Side != side ? ERROR_NC_ILLEGAL_SIDE : SUCCESS;
    }

    /// <summary>
    /// The first enemy that may have owned a building which the sender still saw but which is gone; absent when nobody
    /// has such a type.
    /// </summary>
    protected static BattleSide findFormerOwner(Battle battle, BattleSide side, int typeId, out BuildingType type)
    {
        type = null;
        foreach (BattleSide other in battle.SidesOrdered)
        {
            if (other.Alliance != side.Alliance)
            {
                type = BattleAct.getEntityOrNull(battle, other.BuTypes, typeId, other);
                if (type != null)
                {
                    return other;
                }
            }
        }

        return null;
    }

    /// <summary>Changes the gold of a side and keeps a record of it.</summary>
    protected void book(Battle battle, BattleSide side, int change)
    {
        side.calcGold(battle, side.Gold + change);
        battle.Logger.warning(
            $"{GetType().Name} profile: {side.ProfileId} get gold: {side.Gold} price:{IntMath.Abs(change)}");
    }

    /// <summary>Whether a point in hundredths of a cell lies on the map or not too far beyond its edges.</summary>
    protected static bool isPointOnMap(Battle battle, int x, int y, int beyond = 0) =>
        x >= -50 - beyond && x < battle.Map.MapW * 100 - 50 + beyond
        && y >= -50 - beyond && y < battle.Map.MapH * 100 - 50 + beyond;
}
