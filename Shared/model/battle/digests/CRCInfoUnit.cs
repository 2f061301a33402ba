/*
 * Plain values of one unit in a digest, with its position; the text prints Idee as id, not Id.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class CRCInfoUnit : StoneCrowSerializable
{
    public int Id { get; set; }
    public int Idee { get; set; }
    public int Life { get; set; }
    public sbyte Type { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override string ToString() => $"CRCInfoUnit{{id={Idee}, type={Type}, xy=({X},{Y}), life={Life}}} ";
}
