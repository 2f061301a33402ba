namespace com.stonecrow.vyr.entities;

/// <summary>Units ordered to move together, no faster than the slowest.</summary>
public sealed partial class SameSpeed : StoneCrowSerializable
{
    public SameSpeed()
    {
    }

    public SameSpeed(sbyte speed, Coordinate coord)
    {
        Speed = speed;
        Coord = coord;
    }

    public Coordinate Coord { get; set; }
    public sbyte Speed { get; set; }
}
