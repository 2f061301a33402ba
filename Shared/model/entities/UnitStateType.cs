/*
 * Holds the statistics of a unit state: movement, armour, energy, sight and weapons.
 * UnitType.States lists these objects, so a unit's abilities depend on which state is looked up.
 * Several values have an Init twin, and both are plain stored properties: changing one never
 * updates the other.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>What a kind of unit can do in one of its states.</summary>
public sealed partial class UnitStateType : Prototype
{
    // Bits of Flags.
    public const sbyte WARNED_BY_NEARBY_FRIENDS = 1;
    /// <summary>
    /// Takes the next bit after 1, so Flags 3 means both are set; test with a bitwise and, not
    /// equality.
    /// </summary>
    public const sbyte FLAG_GROUND_RADIUS = 2;

    public override int EntityType => 10;

    public sbyte Accelerate { get; set; }
    public sbyte Aiming { get; set; }
    public short Altitude { get; set; }
    public int Approach { get; set; }
    public bool AreaCover { get; set; }
    public bool Armed { get; set; }
    public short Armor { get; set; }
    public short ArmorBonus { get; set; }
    public sbyte ArmorType { get; set; }
    public sbyte[] DamagePriority { get; set; }
    public sbyte DieTime { get; set; }
    public short EnMax { get; set; }
    public short EnRegen { get; set; }
    public short EnRegenInit { get; set; }
    public short EnWaste { get; set; }
    public sbyte Flags { get; set; }
    public short Flight { get; set; }
    public short FlightInit { get; set; }
    public short FlightRadius { get; set; }
    public sbyte Invisible { get; set; }
    public sbyte JumpDist { get; set; }
    public string[] Mesh { get; set; }
    public int MinUndergo { get; set; }
    public bool Moving { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte OpenAir { get; set; }
    public sbyte OpenGround { get; set; }
    public sbyte OpenWater { get; set; }
    public sbyte[] Opens { get; set; }
    public sbyte Pass { get; set; }
    public int Radar { get; set; }
    public int RangeDisplay { get; set; }
    public short Regen { get; set; }
    public short RegenInit { get; set; }
    public short Rotate { get; set; }
    public int Sight { get; set; }
    public int SightInit { get; set; }
    public short Size { get; set; }
    public int Spec { get; set; }
    public sbyte Speed { get; set; }
    public sbyte SpeedInit { get; set; }
    /// <summary>
    /// Arrays are references: if this and UndergoOriginal are given the same array, changing an
    /// element through one also changes the other.
    /// </summary>
    public int[] Undergo { get; set; }
    public int[] UndergoOriginal { get; set; }
    public int[] UndergoOriginalInit { get; set; }
    public sbyte Vertical { get; set; }
    public sbyte WeaponImmobile { get; set; }
    public List<WeaponType> Weapons { get; set; }
}
