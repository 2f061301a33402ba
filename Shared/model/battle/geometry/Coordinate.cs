namespace com.stonecrow.vyr.entities;

/// <summary>A cell or a point of the map, or with <see cref="Crosscell"/> the corner of the cell.</summary>
public sealed partial class Coordinate : StoneCrowSerializable
{
    public Coordinate()
    {
    }

    public Coordinate(int x, int y, bool crosscell = false)
    {
        X = x;
        Y = y;
        Crosscell = crosscell;
    }

    public bool Crosscell { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public Coordinate cloneMe() => new(X, Y, Crosscell);

    public override string ToString() => "x=" + X + ", y=" + Y + ", crosscell=" + Crosscell;
}
