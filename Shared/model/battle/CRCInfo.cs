/*
 * Gathers checksums for one tick, with details by side; Sides is null until assigned.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class CRCInfo : StoneCrowSerializable
{
    public int CrcEconomic { get; set; }
    public int CrcTactic { get; set; }
    public sbyte Side { get; set; }
    public OrderedDictionary<int, CRCInfoSide> Sides { get; set; }
    public int Tick { get; set; }
}
