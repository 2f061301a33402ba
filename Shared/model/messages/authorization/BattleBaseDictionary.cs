using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BattleBaseDictionary : StoneCrowSerializable
{
    public List<BoostType> Boosts { get; set; }
    public List<BuildingType> BuildingTypes { get; set; }
    public List<Fraction> Fractions { get; set; }
    public List<MineType> MineTypes { get; set; }
    public List<TroopType> Troops { get; set; }
    public List<UnitType> UnitTypes { get; set; }
    public List<WeaponType> WeaponTypes { get; set; }
}
