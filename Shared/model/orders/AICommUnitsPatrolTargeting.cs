/*
 * Gives units a route to patrol, or a single point to defend when X1 is DEFEND_FEATURE. After the
 * points and units are checked, obeys selects by ability and send replaces the old order. Fighters
 * get the route through FlightAct, while other units store it and are redirected with the patrol
 * task, for defending too.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets units patrol between two points, or defend where they stand.</summary>
public partial class AICommUnitsPatrolTargeting : AIComm
{
    /// <summary>As <c>X1</c>: the units defend where they stand.</summary>
    public const int DEFEND_FEATURE = -100;

    public override int Type => 5303;

    public int[] Units { get; set; }
    public int X1 { get; set; }
    public int X2 { get; set; }
    public int Y1 { get; set; }
    public int Y2 { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        // When the battle always defends, the special value has no effect and X1 is checked like
        // an ordinary coordinate.
        bool defend = X1 == DEFEND_FEATURE && !battle.AlwaysDefend;
        if (side != null && !defend && !(isPointOnMap(battle, X1, Y1) && isPointOnMap(battle, X2, Y2)))
        {
            return ERROR_INVALID_COORDINATE;
        }

        short result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        // All patrolling units share these points, so they must not be changed for one of them;
        // progress is kept in each unit's PatrolPos.
        var beat = new PatrolRoute { Points = [new Coordinate(X1, Y1), new Coordinate(X2, Y2)] };
        foreach (Unit un in units)
        {
            if (obeys(un))
            {
                // A defender's route is its own cell in hundredths: cell 7, 3 gives the point 700,
                // 300.
                PatrolRoute route = defend ? new PatrolRoute { Points = [new Coordinate(un.X * 100, un.Y * 100)] } : beat;
                send(battle, un, route, defend ? UnitTaskType.DEFEND : UnitTaskType.PATROL);
            }
        }

        return SUCCESS;
    }

    /// <summary>
    /// A negative X1 asks for the ability to defend, any other value for the ability to patrol.
    /// Fighters must be ready as well.
    /// </summary>
    private bool obeys(Unit un) =>
        un.Life >= 1
        && (un.stateType().Spec & (X1 < 0 ? SPEC_DEFEND : SPEC_PATROL)) != 0
        && (un.UnType.Type != UnitType.UNIT_TYPE_FIGHTER || UnitOrders.isFighterReady(un));

    private static void send(Battle battle, Unit un, PatrolRoute route, sbyte visual)
    {
        UnitOrders.release(battle, un);
        // No cell is set as destination, and the route starts from its first point even if the
        // unit was on patrol before.
        un.DestX = -1;
        un.PatrolPos = 0;
        if (un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER)
        {
            FlightAct.patrol(battle, un, route);
        }
        else
        {
            un.Patrol = route;
            // The unit is redirected to the cell where it stands, so the way onward comes from the
            // route.
            UnitAct.redirect(battle, un, null, un.X, un.Y, 0, Unit.TASK_PATROL);
            UnitAct.setUnTaskVisual(battle, un, visual);
        }

        UnitOrders.acknowledge(battle, un);
    }
}
