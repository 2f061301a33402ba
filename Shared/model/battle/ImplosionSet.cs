/*
 * Collects buildings and units; both lists start empty, never null.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class ImplosionSet : StoneCrowSerializable
{
    public List<Building> Buildings { get; set; } = [];
    public List<Unit> Units { get; set; } = [];
}
