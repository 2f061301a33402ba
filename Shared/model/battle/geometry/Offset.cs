namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// A displacement or a point that is only passed on. It costs no allocation; a
/// <see cref="Coordinate"/> is for what the battle keeps.
/// </summary>
public readonly record struct Offset(int X, int Y)
{
    public static implicit operator Offset(Coordinate point) => new(point.X, point.Y);
}
