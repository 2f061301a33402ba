namespace com.stonecrow.vyr.entities;

/// <summary>A point on the ground used as a target: a cell and the offset from its centre.</summary>
public sealed partial class EmptyTarget : Dynamic
{
    public override int EntityType => 62;

    public EmptyTarget()
    {
        DynCategory = DynamicCategory.DYNAMIC_CATEGORY_EMPTY_TARGET;
    }

    public short Dx { get; set; }
    public short Dy { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
