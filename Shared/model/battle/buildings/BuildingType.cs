using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public sealed partial class BuildingType : Prototype
{
    public const sbyte BU_TYPE_HQ = 1;
    public const sbyte BU_TYPE_POWER_STATION = 2;
    public const sbyte BU_TYPE_SUPPLY_DEPOT = 3;
    public const sbyte BU_TYPE_CONSTR_YARD = 4;
    public const sbyte BU_TYPE_BARRACKS = 5;
    public const sbyte BU_TYPE_SPECIAL_BARRACKS = 6;
    public const sbyte BU_TYPE_ASSAULT_FACTORY = 7;
    public const sbyte BU_TYPE_ADVANCED_FACTORY = 8;
    public const sbyte BU_TYPE_AIR_FACTORY = 9;
    public const sbyte BU_TYPE_AIRPORT = 10;
    public const sbyte BU_TYPE_SHIPYARD = 11;
    public const sbyte BU_TYPE_NUCLEAR_SILO = 12;
    public const sbyte BU_TYPE_WALL = 13;
    public const sbyte BU_TYPE_BUNKER = 14;
    public const sbyte BU_TYPE_TOWER = 15;
    public const sbyte BU_TYPE_AIR_DEFENCE = 16;
    public const sbyte BU_TYPE_NAVAL_TURRET = 17;
    public const sbyte BU_TYPE_QUEST = 80;
    public const sbyte BU_CATEGORY_SUPPLY = 1;
    public const sbyte BU_CATEGORY_FACTORY = 2;
    public const sbyte BU_CATEGORY_BUNKER = 3;
    public const sbyte BU_CATEGORY_QUEST = 9;
    public const sbyte BU_CONSTR_INSTANTLY = 0;
    public const sbyte BU_CONSTR_DEPLOY = 1;
    public const sbyte BU_CONSTR_NORMAL = 2;
    public const sbyte CONSTR_ARMOR_DIVIDER = 4;

    /// <summary>The type number of the wall, not its kind: that is <c>BU_TYPE_WALL</c>.</summary>
    public const sbyte BU_ID_WALL = 15;

    public override int EntityType => 8;

    /// <summary>Targets, lists and the counters of scripts go by it.</summary>
    public sbyte Category { get; set; }

    public short Description { get; set; }

    /// <summary>
    /// Pairs of x and y, in cells from the building's corner while it faces 270 degrees: where a unit appears, where it
    /// comes out, and where the largest ships do. -10 for a building without an exit.
    /// </summary>
    public sbyte[] Exit { get; set; }

    /// <summary>The number of the text in its tip in battle.</summary>
    public int Explain_In { get; set; }

    /// <summary>Nothing reads it, nor the next two.</summary>
    public int FacadeId1 { get; set; }
    public int FacadeId2 { get; set; }
    public int FacadeId3 { get; set; }
    public Fraction Fraction { get; set; }

    /// <summary>How many cells it covers in y.</summary>
    public sbyte H { get; set; }

    /// <summary>The same of what stops shells, in hundredths of a cell. Derived from the content.</summary>
    public short HCollider { get; set; }

    /// <summary>The number of the text with the tags in its tip in battle; 0 for none.</summary>
    public int Label_In { get; set; }

    /// <summary>What is built first, then what it can be upgraded to.</summary>
    public List<BuildingLevelType> Levels { get; set; }

    /// <summary>The path of its model; the last part also names its icon.</summary>
    public string ModelName { get; set; }

    public short Name { get; set; }

    /// <summary>Its place in lists.</summary>
    public sbyte Order { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int Quest { get; set; }

    /// <summary>How many the list of buildings recommends in matches; 0 for no advice.</summary>
    public int RecommendNum { get; set; }

    /// <summary>Nothing reads it.</summary>
    public sbyte TrainAcc { get; set; }

    /// <summary>Ticks that a trained unit takes to come out.</summary>
    public int TrainDelay { get; set; }

    /// <summary>What only one kind of building does goes by it.</summary>
    public sbyte Type { get; set; }

    /// <summary>How many cells it covers in x.</summary>
    public sbyte W { get; set; }

    /// <summary>The same of what stops shells, in hundredths of a cell. Derived from the content.</summary>
    public short WCollider { get; set; }

    public void init()
    {
        foreach (BuildingLevelType level in Levels)
        {
            level.init();
        }
    }

    public void tuning(Battle battle, BattleSide side)
    {
        foreach (BuildingLevelType level in Levels)
        {
            level.tuning(battle, side);
        }
    }

    public void initSnapshot()
    {
        foreach (BuildingLevelType level in Levels)
        {
            level.initContribs();
        }
    }
}
