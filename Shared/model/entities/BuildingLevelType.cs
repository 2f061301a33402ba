/*
 * Holds the figures of one level of a BuildingType; TypeRules checks some of them and Upgrades
 * rewrites some for a player's talents and research.
 */
namespace com.stonecrow.vyr.entities;

public partial class BuildingLevelType : Prototype
{
    public override int EntityType => 7;

    public short Armor { get; set; }
    public short ArmorBonus { get; set; }
    public sbyte ArmorType { get; set; }
    /// <summary>
    /// Upgrades.Apply sets it on a strike silo's first level: AVAILABLE while the opening slot has
    /// no level, RESEARCHED once it has.
    /// </summary>
    public sbyte Available { get; set; }
    public List<UnitType> Barracks { get; set; }
    public string Contrib { get; set; }
    public short Energy { get; set; }
    public short EnergyInit { get; set; }
    public int[] HqCount { get; set; }
    /// <summary>
    /// Upgrades rounds to the nearest whole number: 250 raised by 5 percent becomes (250 * 105 +
    /// 50) / 100 = 263.
    /// </summary>
    public int Life { get; set; }
    public string[] Mesh { get; set; }
    public sbyte OpenAir { get; set; }
    public sbyte OpenGround { get; set; }
    public sbyte OpenWater { get; set; }
    public sbyte[] Opens { get; set; }
    public int Price { get; set; }
    public int Price_melee { get; set; }
    public int Radar { get; set; }
    public int RankPvp { get; set; }
    public short Regen { get; set; }
    public short RegenInit { get; set; }
    public int RepairPause { get; set; }
    public short RepairPrice { get; set; }
    public int Score { get; set; }
    public int Score_melee { get; set; }
    public int Sight { get; set; }
    public int SightInit { get; set; }
    public int TimeConstr { get; set; }
    public int TimeConstrInit { get; set; }
    public UpgradeLevel UpgLvl { get; set; }
    public List<WeaponType> Weapons { get; set; }
}
