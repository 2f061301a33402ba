/*
 * Wraps a Unit as a Dynamic with its own entity type.
 */
namespace com.stonecrow.vyr.entities;

public partial class Dummy : Dynamic
{
    public override int EntityType => 61;

    public Unit Unit { get; set; }
}
