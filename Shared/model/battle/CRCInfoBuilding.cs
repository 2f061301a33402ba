/*
 * Snapshot of one building's identity, type and life for CRCInfoSide.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class CRCInfoBuilding : StoneCrowSerializable
{
    public int Id { get; set; }
    public int Idee { get; set; }
    public int Life { get; set; }
    public sbyte Type { get; set; }
}
