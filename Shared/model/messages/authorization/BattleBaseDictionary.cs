/*
 * Groups the reference lists that battles use, such as weapons, units, buildings and troops, in a
 * PlainRecord apart from BaseDictionary. Each list is marked Size and stays null until assigned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BattleBaseDictionary : PlainRecord
{
    [Text(TextKind.Size)] public List<WeaponType> WeaponTypes { get; set; }
    [Text(TextKind.Size)] public List<UnitType> UnitTypes { get; set; }
    [Text(TextKind.Size)] public List<BuildingType> BuildingTypes { get; set; }
    [Text(TextKind.Size)] public List<MineType> MineTypes { get; set; }
    [Text(TextKind.Size)] public List<Fraction> Fractions { get; set; }
    [Text(TextKind.Size)] public List<BoostType> Boosts { get; set; }
    [Text(TextKind.Size)] public List<TroopType> Troops { get; set; }
}
