namespace com.stonecrow.vyr.entities.battle;

/// <summary>One point of a route and what asking for the step into it gave.</summary>
internal readonly record struct RouteStep(short X, short Y, bool Cross, int Tick, int Delay, sbyte Obstacled)
{
    public Offset Point => new(X, Y);
}
