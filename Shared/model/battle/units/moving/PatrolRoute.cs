namespace com.stonecrow.vyr.entities;

/// <summary>Points that a unit patrols, in hundredths of a cell.</summary>
public sealed partial class PatrolRoute : StoneCrowSerializable
{
    public List<Coordinate> Points { get; set; } = [];

    public int Length => Points.Count;
}
