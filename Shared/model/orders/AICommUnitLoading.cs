/*
 * Brings units to the cell X, Y to board the transport ObjId. The units are resolved first, then
 * checkTransport examines the owner, the ability to load and the cell. The transport gets its
 * loading task before board sends the units one by one.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends units to board a transport.</summary>
public partial class AICommUnitLoading : AIComm
{
    public override int Type => 5312;

    public int ObjId { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, findSide(battle), Units, out List<Unit> units);
        // When ObjId is gone or is not a unit, result is still SUCCESS, so the order ends quietly
        // without an error.
        if (result != SUCCESS || battle.Dynamics.GetValueOrDefault(ObjId) is not Unit transport)
        {
            return result;
        }

        result = checkTransport(battle, transport);
        if (result != SUCCESS)
        {
            return result;
        }

        UnitAct.setTransportLoadTask(battle, transport);
        foreach (Unit un in units)
        {
            // The transport may be in the list itself and must not board itself. Units whose state
            // can't be loaded are passed over.
            if (un.Life >= 1 && un != transport && (un.stateType().Spec & SPEC_LOADED) != 0)
            {
                board(battle, un, transport);
            }
        }

        return SUCCESS;
    }

    /// <summary>
    /// The transport must belong to the side that gave the order; one of an ally is refused.
    /// </summary>
    private short checkTransport(Battle battle, Unit transport)
    {
        if (transport.Side.Id != SideId)
        {
            return ERROR_INVALID_SIDE;
        }

        if ((transport.stateType().Spec & SPEC_LOAD) == 0)
        {
            return ERROR_TRANSPORT_CANNOT_LOAD;
        }

        return CheckAndCalc.isInside(battle.Map, X, Y) ? SUCCESS : ERROR_INVALID_COORDINATE;
    }

    /// <summary>
    /// A unit that is already loading keeps its task and is just redirected: it gets the new cell
    /// and carrier, and its old path is dropped. Any other unit is given the task by
    /// setLoadingTask.
    /// </summary>
    private void board(Battle battle, Unit un, Unit transport)
    {
        if (un.Task == Unit.TASK_LOADING)
        {
            un.DestX = X;
            un.DestY = Y;
            un.Carrier = transport;
            PathAct.cleanPath(battle, un, -1);
            UnitAct.setUnObjXY(battle, un, X, Y);
        }
        else
        {
            UnitAct.setLoadingTask(battle, un, transport, X, Y);
        }

        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, X, Y);
        }

        UnitOrders.acknowledge(battle, un);
    }
}
