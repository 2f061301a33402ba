/*
 * Puts fighters on a short patrol around the place where they are. execute resolves the units and
 * picks those that can fly on; guard lays a two-point route for each and hands it to
 * FlightAct.patrol.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets fighters circle over their airport.</summary>
public partial class AICommFightersGuard : AIComm
{
    private const int Beat = 100;

    public override int Type => 5308;

    public int[] Units { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, findSide(battle), Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        // Units that don't fit are passed over without an error, so the order succeeds even if
        // none is left.
        foreach (Unit un in units)
        {
            if (un is { Life: >= 1, State: 1 } && un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER
                && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0 && UnitOrders.isRefuelled(un))
            {
                guard(battle, un);
            }
        }

        return SUCCESS;
    }

    private static void guard(Battle battle, Unit un)
    {
        Offset way = CheckAndCalc.calcVector(battle.MiscData, Beat, IntMath.Mod(CheckAndCalc.getRandomInt(battle), 360));
        // The points lie opposite each other with the unit in the middle: at (500, 500) a vector
        // of (100, 0) gives (400, 500) and (600, 500).
        var route = new PatrolRoute
        {
            Points = [new Coordinate(un.XLogic - way.X, un.YLogic - way.Y), new Coordinate(un.XLogic + way.X, un.YLogic + way.Y)],
        };
        un.DestX = -1;
        // A position of 3 would lie past the two points; 0 or 1 is kept.
        if (un.PatrolPos >= route.Length)
        {
            // It went round a longer route before.
            un.PatrolPos = 0;
        }

        FlightAct.patrol(battle, un, route);
    }
}
