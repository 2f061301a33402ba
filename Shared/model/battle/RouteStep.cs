namespace com.stonecrow.vyr.entities.battle;

/// <summary>One point of a route and what asking for the step into it gave.</summary>
internal struct RouteStep
{
    public int Tick;
    public int Delay;
    public short X;
    public short Y;
    public bool Cross;
    public sbyte Obstacled;

    public readonly Offset Point => new(X, Y);
}
