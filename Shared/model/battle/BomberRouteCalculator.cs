namespace com.stonecrow.vyr.entities.battle;

/// <summary>Spreads the bombers of one order over parallel runs.</summary>
public sealed partial class BomberRouteCalculator(Battle battle)
{
    private readonly Battle battle = battle;

    public int RouteLength => 2;

    /// <summary>Bombs of each bomber.</summary>
    public int BombCount { get; private set; }

    /// <summary>The way from one bomb to the next along the run.</summary>
    public Coordinate BombDistance { get; private set; } = new();
}
