namespace com.stonecrow.vyr.entities;

/// <summary>A prerequisite of a building level: so many completed levels of that kind.</summary>
public sealed class Contribution
{
    public int Id { get; set; }
    public sbyte Count { get; set; }
}
