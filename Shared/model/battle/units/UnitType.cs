using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>A kind of unit. State 0 is the normal one, state 1 the special mode.</summary>
public sealed partial class UnitType : Prototype
{
    public const sbyte ARMOR_TYPE_LIGHT = 0;
    public const sbyte ARMOR_TYPE_MEDIUM = 1;
    public const sbyte ARMOR_TYPE_HEAVY = 2;
    public const sbyte ARMOR_TYPE_COUNT = 3;
    public const sbyte UNIT_TYPE_MARINE = 10;
    public const sbyte UNIT_TYPE_INFANTRY = 11;
    public const sbyte UNIT_TYPE_FIREBAT = 12;
    public const sbyte UNIT_TYPE_SNIPER = 13;
    public const sbyte UNIT_TYPE_SABOTEUR = 14;
    public const sbyte UNIT_TYPE_PSIONIC = 15;
    public const sbyte UNIT_TYPE_CLAW = 16;
    public const sbyte UNIT_TYPE_VEHICLE = 20;
    public const sbyte UNIT_TYPE_MINE_LAYER = 21;
    public const sbyte UNIT_TYPE_SHIELD = 22;
    public const sbyte UNIT_TYPE_FOG = 23;
    public const sbyte UNIT_TYPE_FORTRESS = 24;
    public const sbyte UNIT_TYPE_ARTILLERY = 25;
    public const sbyte UNIT_TYPE_TRANSPORT_LAND = 26;
    public const sbyte UNIT_TYPE_ASSAULT_VEHICLE = 28;
    public const sbyte UNIT_TYPE_HELICOPTER = 30;
    public const sbyte UNIT_TYPE_FIGHTER = 31;
    public const sbyte UNIT_TYPE_BOMBER = 32;
    public const sbyte UNIT_TYPE_SHIP = 40;
    public const sbyte UNIT_TYPE_SKIRTED = 41;
    public const sbyte UNIT_TYPE_AMPHIBIAN = 42;
    public const sbyte UNIT_TYPE_TRANSPORT_WATER = 43;
    public const sbyte UNIT_TYPE_NUCLEAR_MISSILE = 50;
    public const sbyte UNIT_TYPE_BUFF = 51;
    public const int UNIT_ID_ILIGHT_CONF = 0;
    public const int UNIT_ID_IHEAVY_CONF = 1;
    public const int UNIT_ID_FIREBAT = 2;
    public const int UNIT_ID_FORTRESS = 10;
    public const int UNIT_ID_HAMMER = 11;
    public const int UNIT_ID_TYPHOON = 12;
    public const int UNIT_ID_ZEUS = 15;
    public const int UNIT_ID_TORRENT = 16;
    public const int UNIT_ID_SHIELD = 17;
    public const int UNIT_ID_FIGHTER = 21;
    public const int UNIT_ID_BOMBER = 22;
    public const int UNIT_ID_AMPHIBIAN = 25;
    public const int UNIT_ID_DESTROYER = 26;
    public const int UNIT_ID_CRUISER = 27;
    public const int UNIT_ID_NUCLEAR = 50;
    public const int UNIT_ID_ILIGHT_RES = 100;
    public const int UNIT_ID_IHEAVY_RES = 101;
    public const int UNIT_ID_SNIPER = 102;
    public const int UNIT_ID_COYOTE = 110;
    public const int UNIT_ID_ARMADILLO = 111;
    public const int UNIT_ID_PORCUPINE = 112;
    public const int UNIT_ID_JAGUAR = 115;
    public const int UNIT_ID_MAMMOTH = 116;
    public const int UNIT_ID_FOG = 117;
    public const int UNIT_ID_CAYMAN = 125;
    public const int UNIT_ID_ALLIGATOR = 126;
    public const int UNIT_ID_SUBMARINE = 127;
    public const sbyte UNIT_CATEGORY_INFANTRY = 1;
    public const sbyte UNIT_CATEGORY_VEHICLE = 2;
    public const sbyte UNIT_CATEGORY_AIRCRAFT = 3;
    public const sbyte UNIT_CATEGORY_SHIP = 4;
    public const sbyte UNIT_CATEGORY_VEHICLE_SPEC = 6;
    public const sbyte SPEC_NOTHING = 0;
    public const sbyte SPEC_SIEGE = 1;
    public const sbyte SPEC_SNIPER = 2;
    public const sbyte SPEC_GRENADEER = 3;
    public const sbyte SPEC_SUBMARINE = 4;
    public const sbyte SPEC_AIR = 5;
    public const sbyte CROSS_UNKNOWN = 0;
    public const sbyte CROSS_NO = 1;
    public const sbyte CROSS_YES = 2;
    public const int BOOMERS_ID = 222;
    public const int SCORPION_ID = 215;
    public const int ILIGHT_ID = 200;
    public const int PASSEUR_ID = 221;
    public const int DEAD_POOL_ID = 202;
    public const int UAVS_ID = 220;

    public override int EntityType => 11;

    /// <summary>Nothing reads it; what is trained where stands with the buildings.</summary>
    public short Barracks { get; set; }

    /// <summary>What a transport holds: the sum of the Weight of its passengers.</summary>
    public int Capacity { get; set; }

    /// <summary>Boosts, mines, captures and the counters of scripts go by it.</summary>
    public sbyte Category { get; set; }

    /// <summary>Command points that each takes up; headquarters give them.</summary>
    public sbyte Cp { get; set; }

    /// <summary>How many come out of one training, for one price.</summary>
    public int Create_count { get; set; }

    /// <summary>
    /// 1 keeps it to the middle of cells, 2 lets it use their corners too, as infantry does unless this is set.
    /// </summary>
    public sbyte Cross { get; set; }

    /// <summary>How far it finds mines while it sweeps, in cells.</summary>
    public sbyte DemineRadius { get; set; }

    /// <summary>How much slower it is while it sweeps, in ticks for a cell.</summary>
    public sbyte DemineSpeedReduce { get; set; }

    /// <summary>Ticks that it takes to clear a mine.</summary>
    public short DemineTime { get; set; }

    public short Description { get; set; }

    /// <summary>The number of the text in its tip in battle.</summary>
    public int Explain_In { get; set; }

    /// <summary>Nothing reads it, nor the next three.</summary>
    public int FacadeId1 { get; set; }
    public int FacadeId2 { get; set; }
    public int FacadeId3 { get; set; }
    public int FacadeId4 { get; set; }

    /// <summary>1 for a unit that escorts the others of its group, where a script sends one.</summary>
    public sbyte Flags { get; set; }

    public Fraction Fraction { get; set; }

    /// <summary>The number under which its own lines of speech stand.</summary>
    public int Group { get; set; }

    /// <summary>What beginners read on the button that trains it.</summary>
    public string Guide_tips { get; set; }

    /// <summary>The number of the text with the tags in its tip in battle; 0 for none.</summary>
    public int Label_In { get; set; }

    public short Life { get; set; }

    /// <summary>From how far a transport takes those in that have come to it, in cells.</summary>
    public int LoadRadius { get; set; }

    /// <summary>The path of its model; the last part also names its icon.</summary>
    public string ModelName { get; set; }

    /// <summary>Nothing reads it.</summary>
    public string Model_texture { get; set; }

    public short Name { get; set; }

    /// <summary>Nothing reads it.</summary>
    public short NameLong { get; set; }

    /// <summary>Its place in lists.</summary>
    public sbyte Order { get; set; }

    /// <summary>The gold that one training costs.</summary>
    public int Price { get; set; }

    /// <summary>The gold for whoever kills it, in missions that pay for kills.</summary>
    public int Price_melee { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int Quest { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int RankPvp { get; set; }

    /// <summary>What killing it counts in a match; the nearer to its base, the more of it.</summary>
    public int Score { get; set; }

    /// <summary>What killing it adds to the killer's score, wherever it falls.</summary>
    public int Score_melee { get; set; }

    /// <summary>The number by which its looks are found.</summary>
    public int Skin_id { get; set; }

    /// <summary>What its second state is for: to deploy, to lie in wait, to stand and throw, to surface or to land.</summary>
    public sbyte Spec { get; set; }

    public List<UnitStateType> States { get; set; }

    /// <summary>Ticks that the change back to the usual state takes; a plane takes off in them.</summary>
    public sbyte TickFromSpec { get; set; }

    /// <summary>Ticks that the change into the special mode takes; a plane lands in them.</summary>
    public sbyte TickToSpec { get; set; }

    /// <summary>Ticks of its training.</summary>
    public int TimeTrain { get; set; }

    /// <summary>TimeTrain without boosts. Derived by tuning.</summary>
    public int TimeTrainInit { get; set; }

    /// <summary>Whether it fires torpedoes. Derived by init.</summary>
    public bool Torpedo { get; set; }

    /// <summary>From how far a transport calls those to it that it can carry, in cells.</summary>
    public int Transport_radius { get; set; }

    /// <summary>What only one kind of unit does goes by it.</summary>
    public sbyte Type { get; set; }

    /// <summary>Added up for the side, but no income suffers from it.</summary>
    public int Upkeep { get; set; }

    /// <summary>The highest Priority of its weapons. Derived by init.</summary>
    public sbyte WeaponPriority { get; set; }

    /// <summary>The room that it takes in a transport; 0 for a unit that can't be carried.</summary>
    public int Weight { get; set; }

    /// <summary>Derives the values that depend on the weapons, for the type and all its states.</summary>
    public void init()
    {
        WeaponPriority = 0;
        int number = 0;
        sbyte aiming = 0;
        foreach (UnitStateType state in States)
        {
            state.init();
            int immobile = -1;
            foreach (WeaponType weapon in state.Weapons ?? [])
            {
                WeaponPriority = weapon.Priority > WeaponPriority ? weapon.Priority : WeaponPriority;
                immobile = weapon.RotateDiap < WeaponType.FREE_TURRET ? number : immobile;
                Torpedo |= weapon.Type == WeaponType.SHELL_TYPE_ROCKET_TORPEDO;
                number++;
            }

            if (state.Weapons != null && Type is not (UNIT_TYPE_FIGHTER or UNIT_TYPE_BOMBER))
            {
                state.clearAirAiming();
            }

            state.WeaponImmobile = (sbyte)immobile;
            aiming |= state.Aiming;
        }

        if (Spec == SPEC_SUBMARINE)
        {
            foreach (UnitStateType state in States)
            {
                state.Aiming = aiming;
            }
        }

        if (Type == UNIT_TYPE_ARTILLERY)
        {
            States[0].Aiming = aiming;
            if (States.Count > 1)
            {
                // It engages as far as it will reach once it is deployed.
                States[0].copyReach(States[1]);
            }
        }
    }

    /// <summary>Fits the type to the battle and takes back a boosted training time.</summary>
    public void tuning(Battle battle)
    {
        if (TimeTrainInit != 0)
        {
            TimeTrain = TimeTrainInit;
        }
        else
        {
            TimeTrainInit = TimeTrain;
        }

        if (battle.FeaturesForPathfinding && Cross == CROSS_UNKNOWN)
        {
            Cross = Category == UNIT_CATEGORY_INFANTRY ? CROSS_YES : CROSS_NO;
        }
    }
}
