/*
 * Common part of the entries in a building plan, where each subclass fixes Btype to tell a
 * construction (0) from an upgrade (1).
 */
namespace com.stonecrow.vyr.entities.gai;

public abstract partial class GAIBuilding : StoneCrowSynthetic, StoneCrowSerializable
{
    public const sbyte GAI_BUILDING_CONSTR = 0;
    public const sbyte GAI_BUILDING_UPGRADE = 1;

    public abstract int EntityType { get; }
    public abstract sbyte Btype { get; }

    public int Id { get; set; }
    public int Tick { get; set; }
    public sbyte Level { get; set; }
}
