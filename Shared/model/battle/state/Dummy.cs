namespace com.stonecrow.vyr.entities;

/// <summary>Holds a cell for a unit that steps into it, or the cells around a wide unit.</summary>
public sealed partial class Dummy : Dynamic
{
    public Dummy()
    {
    }

    public Dummy(Unit unit, sbyte category)
        : base(category)
    {
        Unit = unit;
    }

    public override int EntityType => 61;

    public Unit Unit { get; set; }
}
