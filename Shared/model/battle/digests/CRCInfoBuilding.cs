/*
 * Plain values of one building in a digest; the text prints Idee as id, not Id.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class CRCInfoBuilding : StoneCrowSerializable
{
    public int Id { get; set; }
    public int Idee { get; set; }
    public int Life { get; set; }
    public sbyte Type { get; set; }

    public override string ToString() => $"CRCInfoBuilding{{id={Idee}, type={Type}, life={Life}}} ";
}
