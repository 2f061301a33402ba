namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Spreads the bombers of one order over parallel runs. They fly as far apart as their bombs fall, centred on the line
/// that was asked for.
/// </summary>
public sealed class BomberRouteCalculator(Battle battle)
{
    private Offset routeStart;
    private Offset routeEnd;
    private Offset firstBomb;
    private Offset routeShift;

    public int RouteLength => 2;

    /// <summary>Bombs of each bomber.</summary>
    public int BombCount { get; private set; }

    /// <summary>The way from one bomb to the next along the run.</summary>
    public Offset BombDistance { get; private set; }

    public void precalculate(UnitStateType unitState, int bomberCount, int x0, int y0, int x1, int y1)
    {
        BombCount = unitState.Weapons[0].ShotTick.Length;
        int orient = CheckAndCalc.calcOrient(battle.MiscData, x1 - x0, y1 - y0);
        int spacing = FlightAct.bombSpacing(unitState);
        BombDistance = vector(spacing, orient);

        Offset aside = vector(spacing * (bomberCount - 1) / 2, orient + 90);
        routeStart = new Offset(x0 + aside.X, y0 + aside.Y);
        routeEnd = new Offset(x1 + aside.X, y1 + aside.Y);
        routeShift = vector(spacing, orient + 270);

        Offset back = vector(FlightAct.salvoLength(unitState) / 2, orient + 180);
        firstBomb = new Offset((routeStart.X + routeEnd.X) / 2 + back.X, (routeStart.Y + routeEnd.Y) / 2 + back.Y);
    }

    /// <summary>Fills in the ends of the run and the bomb points of a bomber.</summary>
    public void getRoute(int bomberIndex, Coordinate[] route, Coordinate[] bombPositions)
    {
        int dx = bomberIndex * routeShift.X;
        int dy = bomberIndex * routeShift.Y;
        route[0] = new Coordinate(routeStart.X + dx, routeStart.Y + dy);
        route[1] = new Coordinate(routeEnd.X + dx, routeEnd.Y + dy);
        for (int k = 0; k < BombCount; k++)
        {
            bombPositions[k] = new Coordinate(firstBomb.X + k * BombDistance.X + dx, firstBomb.Y + k * BombDistance.Y + dy);
        }
    }

    private Offset vector(int distance, int orient) => CheckAndCalc.calcVector(battle.MiscData, distance, orient % 360);
}
