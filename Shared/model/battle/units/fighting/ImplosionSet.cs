namespace com.stonecrow.vyr.entities.battle;

/// <summary>The buildings to charge and the units that do it.</summary>
public sealed partial class ImplosionSet : StoneCrowSerializable
{
    public List<Building> Buildings { get; set; } = [];
    public List<Unit> Units { get; set; } = [];
}
