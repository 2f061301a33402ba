namespace com.stonecrow.vyr.entities;

/// <summary>What a kind of unit can do in one of its states.</summary>
public sealed partial class UnitStateType : Prototype
{
    // Bits of Flags.
    public const sbyte WARNED_BY_NEARBY_FRIENDS = 1;
    public const sbyte FLAG_GROUND_RADIUS = 2;

    private const sbyte AirOccupations = 1 << Unit.OCCUPATION_AIR_FIGHTER | 1 << Unit.OCCUPATION_AIR_BOMBER;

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
    public int[] Undergo { get; set; }
    public int[] UndergoOriginal { get; set; }
    public int[] UndergoOriginalInit { get; set; }
    public sbyte Vertical { get; set; }
    public sbyte WeaponImmobile { get; set; }
    public List<WeaponType> Weapons { get; set; }

    /// <summary>Derives the reach and the other values that depend on the weapons. Runs again without harm.</summary>
    public void init()
    {
        if (Approach == 0)
        {
            Approach = 100;
        }

        Undergo = new int[Unit.OCCUPATION_COUNT];
        UndergoOriginal = new int[Unit.OCCUPATION_COUNT];
        UndergoOriginalInit = new int[Unit.OCCUPATION_COUNT];
        MinUndergo = 0;
        Armed = false;
        if (Weapons is { Count: > 0 })
        {
            initWeapons();
        }

        Opens = [OpenGround, OpenAir, OpenWater];
        if (Flight > 0)
        {
            calcFlightRadius();
        }

        FlightInit = Flight;
        EnRegenInit = EnRegen;
        SightInit = Sight;
        SpeedInit = Speed;
        RegenInit = Regen;
        Moving = (Spec & UnitStateSpecType.SPEC_MOVABLE) != 0;
    }

    /// <summary>Fits the radius of a turn in the air to the speed of flight.</summary>
    public void calcFlightRadius() =>
        FlightRadius = (short)(Rotate == 0 ? 0 : Flight * ((180 + Rotate / 2) / Rotate) * 100 / 314);

    /// <summary>Leaves fighters and bombers to those that can chase them.</summary>
    public void clearAirAiming()
    {
        Aiming &= ~AirOccupations;
        foreach (int[] reach in new[] { Undergo, UndergoOriginal, UndergoOriginalInit })
        {
            reach[Unit.OCCUPATION_AIR_FIGHTER] = 0;
            reach[Unit.OCCUPATION_AIR_BOMBER] = 0;
        }
    }

    /// <summary>States with the same identifier are equal, as every side has copies of its own.</summary>
    public override bool Equals(object obj) => obj is UnitStateType other && other.Id == Id;

    public override int GetHashCode() => Id;

    internal void copyReach(UnitStateType from)
    {
        Undergo = [.. from.Undergo];
        UndergoOriginal = [.. from.UndergoOriginal];
        UndergoOriginalInit = [.. from.UndergoOriginalInit];
    }

    private void initWeapons()
    {
        foreach (WeaponType weapon in Weapons)
        {
            weapon.init();
            Aiming |= weapon.Aiming;
            MinUndergo = weapon.DistanceMin / 100;
            Armed |= weapon.Category != WeaponType.SHELL_CATEGORY_PSIONIC;
            AreaCover |= weapon.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC;
            for (int k = 0; k < Undergo.Length; k++)
            {
                bool aimsAt = ((weapon.Aiming >> k) & 1) != 0;
                if (aimsAt && (Undergo[k] == 0 || weapon.DistanceOriginal < Undergo[k]))
                {
                    Undergo[k] = weapon.DistanceOriginal;
                }
            }
        }

        DamagePriority = Weapons[0].DamagePriority;
        for (int k = 0; k < Undergo.Length; k++)
        {
            UndergoOriginal[k] = Undergo[k];
            UndergoOriginalInit[k] = Undergo[k];
            int reach = Undergo[k] * Approach / 100;
            Undergo[k] = reach * reach;
        }
    }
}
