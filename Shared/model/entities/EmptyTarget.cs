/*
 * Serves as a Dynamic that refers to no Unit.
 */
namespace com.stonecrow.vyr.entities;

public partial class EmptyTarget : Dynamic
{
    public override int EntityType => 62;

    public EmptyTarget()
    {
        // Marks each new instance; a later assignment still replaces it.
        DynCategory = 4;
    }

    public short Dx { get; set; }
    public short Dy { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
