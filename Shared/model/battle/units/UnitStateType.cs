namespace com.stonecrow.vyr.entities;

/// <summary>What a kind of unit can do in one of its states.</summary>
public sealed partial class UnitStateType : Prototype
{
    // Bits of Flags.
    public const sbyte WARNED_BY_NEARBY_FRIENDS = 1;
    public const sbyte FLAG_GROUND_RADIUS = 2;

    private const sbyte AirOccupations = 1 << Unit.OCCUPATION_AIR_FIGHTER | 1 << Unit.OCCUPATION_AIR_BOMBER;

    public override int EntityType => 10;

    /// <summary>Ticks in which it gets up speed and in which it brakes: more is more sluggish. Only planes go without.</summary>
    public sbyte Accelerate { get; set; }

    /// <summary>The layers that its weapons can hit, a bit for each. Derived by init.</summary>
    public sbyte Aiming { get; set; }

    /// <summary>How high it flies, in hundredths of a cell.</summary>
    public short Altitude { get; set; }

    /// <summary>To what part of its reach it closes in on a target, in per cent; 0 means 100.</summary>
    public int Approach { get; set; }

    /// <summary>Whether it looks for crowds rather than for single targets. Derived by init.</summary>
    public bool AreaCover { get; set; }

    /// <summary>Whether it has a weapon that does damage. Derived by init.</summary>
    public bool Armed { get; set; }

    /// <summary>Of all damage it lets 50 / (50 + Armor) through: 50 halves it.</summary>
    public short Armor { get; set; }

    /// <summary>The per cent of the damage that a boost keeps off. Boosts set it.</summary>
    public short ArmorBonus { get; set; }

    /// <summary>Which of a weapon's three damages it takes.</summary>
    public sbyte ArmorType { get; set; }

    /// <summary>The rank of each armour as a target, the first being 0. Derived by init.</summary>
    public sbyte[] DamagePriority { get; set; }

    /// <summary>Ticks for which it still takes up its cell when it is dead.</summary>
    public sbyte DieTime { get; set; }

    /// <summary>The most energy that it holds.</summary>
    public short EnMax { get; set; }

    /// <summary>Energy that it gains in a minute.</summary>
    public short EnRegen { get; set; }

    /// <summary>EnRegen without boosts. Derived by init.</summary>
    public short EnRegenInit { get; set; }

    /// <summary>
    /// Energy that it spends in a minute where EnRegen is 0, and a psionic while it has captives. A firebat spends it on
    /// every cell of a jump, a saboteur on every charge.
    /// </summary>
    public short EnWaste { get; set; }

    /// <summary>Bits: 1 lets it help friends against helicopters too, 2 shows its range when it shells the ground.</summary>
    public sbyte Flags { get; set; }

    /// <summary>The speed of a plane, in hundredths of a cell a tick: more is faster.</summary>
    public short Flight { get; set; }

    /// <summary>Flight without boosts. Derived by init.</summary>
    public short FlightInit { get; set; }

    /// <summary>The radius of a turn in the air, in hundredths of a cell. Derived by init.</summary>
    public short FlightRadius { get; set; }

    /// <summary>
    /// -1 for a unit that is seen as usual. From 0 on it is hidden: only an OpenGround spots it, or an OpenWater if it is
    /// a submarine, and this many cells less far.
    /// </summary>
    public sbyte Invisible { get; set; }

    /// <summary>The longest jump at a target, in cells; 0 for a unit that doesn't jump.</summary>
    public sbyte JumpDist { get; set; }

    /// <summary>Nothing reads it.</summary>
    public string[] Mesh { get; set; }

    /// <summary>Nearer targets are taken only for want of others, in cells. Derived by init.</summary>
    public int MinUndergo { get; set; }

    /// <summary>Whether it can go anywhere in this state. Derived by init.</summary>
    public bool Moving { get; set; }

    /// <summary>Nothing reads it: the layer follows from the type and the ground.</summary>
    public sbyte Occupation { get; set; }

    /// <summary>From how far it spots units that hide in a forest, in cells; 0 for not at all.</summary>
    public sbyte OpenAir { get; set; }

    /// <summary>From how far it spots hidden units on land, in cells; 0 for not at all.</summary>
    public sbyte OpenGround { get; set; }

    /// <summary>From how far it spots submarines, in cells; 0 for not at all.</summary>
    public sbyte OpenWater { get; set; }

    /// <summary>OpenGround, OpenAir and OpenWater. Derived by init.</summary>
    public sbyte[] Opens { get; set; }

    /// <summary>The kinds of ground that it can enter, a bit for each.</summary>
    public sbyte Pass { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int Radar { get; set; }

    /// <summary>The id of the weapon whose range players see; 0 for the first.</summary>
    public int RangeDisplay { get; set; }

    /// <summary>Life that it regains in a minute. 0 is no rate but gives all back at once.</summary>
    public short Regen { get; set; }

    /// <summary>Regen without boosts. Derived by init.</summary>
    public short RegenInit { get; set; }

    /// <summary>Degrees that it turns in a tick.</summary>
    public short Rotate { get; set; }

    /// <summary>How far it sees, in cells.</summary>
    public int Sight { get; set; }

    /// <summary>Sight without boosts. Derived by init.</summary>
    public int SightInit { get; set; }

    /// <summary>Its radius, in hundredths of a cell. From 60 on no bullet misses it.</summary>
    public short Size { get; set; }

    /// <summary>The orders that it takes in this state, a bit for each.</summary>
    public int Spec { get; set; }

    /// <summary>Ticks for one cell, from 1 to 20: less is faster. Planes fly by Flight.</summary>
    public sbyte Speed { get; set; }

    /// <summary>Speed without boosts. Derived by init.</summary>
    public sbyte SpeedInit { get; set; }

    /// <summary>From how far it attacks in each layer, in hundredths of a cell, squared. Derived by init.</summary>
    public int[] Undergo { get; set; }

    /// <summary>The reach of its weapons in each layer, in hundredths of a cell. Derived by init.</summary>
    public int[] UndergoOriginal { get; set; }

    /// <summary>UndergoOriginal without boosts. Derived by init.</summary>
    public int[] UndergoOriginalInit { get; set; }

    /// <summary>Whether it leans with the ground or stays upright.</summary>
    public sbyte Vertical { get; set; }

    /// <summary>The last of its weapons that can't turn all round; -1 for none. Derived by init of the type.</summary>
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
