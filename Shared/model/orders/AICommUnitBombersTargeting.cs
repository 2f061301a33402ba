/*
 * Spreads ready bombers over runs along the line from X1, Y1 to X2, Y2. The units left after
 * isReady has sorted them set the number of runs that the battle's BomberRouteCalculator plans.
 * Its precalculate must come before RouteLength, BombCount and getRoute are used, since they
 * belong to the current plan.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends loaded bombers abreast along a line, given in hundredths of a cell.</summary>
public partial class AICommUnitBombersTargeting : AIComm
{
    /// <summary>How far a line may reach over the edge of the map, as one across a building there does.</summary>
    private const int Beyond = 1000;

    public override int Type => 5306;

    public int[] Units { get; set; }
    public int X1 { get; set; }
    public int X2 { get; set; }
    public int Y1 { get; set; }
    public int Y2 { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        // A missing side skips this check and is left to findUnits.
        if (side != null && !(isPointOnMap(battle, X1, Y1, Beyond) && isPointOnMap(battle, X2, Y2, Beyond)))
        {
            return ERROR_INVALID_COORDINATE;
        }

        short result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        units.RemoveAll(un => !isReady(un));
        if (units.Count == 0)
        {
            return ERROR_NC_BOMBER_NO_ONE;
        }

        BomberRouteCalculator runs = battle.BomberRouteCalculator;
        // The first state of the last bomber's type stands for the whole group.
        runs.precalculate(units[^1].UnType.States[0], units.Count, X1, Y1, X2, Y2);
        var route = new Coordinate[runs.RouteLength];
        var bombs = new Coordinate[runs.BombCount];
        int run = 0;
        // Both arrays are filled again for each bomber and used before the next one's turn. A
        // bomber without an airport takes no run number, so the numbers in use have no gaps.
        foreach (Unit un in units)
        {
            if (un.Airport != null)
            {
                runs.getRoute(run++, route, bombs);
                FlightAct.sendToBomb(battle, un, bombs[0], runs.BombDistance, route[0], route[1], true);
            }
        }

        return SUCCESS;
    }

    /// <summary>
    /// Energy must be at its maximum, and a unit that is changing its mode or jumping is left out.
    /// </summary>
    private static bool isReady(Unit un) =>
        un is { Life: >= 1, State: 1 } && un.UnType.Type == UnitType.UNIT_TYPE_BOMBER
        && (un.Flag & (Unit.FLAG_MODE_CHANGE | Unit.FLAG_JUMP)) == 0
        && un.Energy >= un.stateType().EnMax;
}
