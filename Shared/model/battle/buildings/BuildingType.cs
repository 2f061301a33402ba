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

    public sbyte Category { get; set; }
    public short Description { get; set; }
    public sbyte[] Exit { get; set; }
    public int Explain_In { get; set; }
    public int FacadeId1 { get; set; }
    public int FacadeId2 { get; set; }
    public int FacadeId3 { get; set; }
    public Fraction Fraction { get; set; }
    public sbyte H { get; set; }
    public short HCollider { get; set; }
    public int Label_In { get; set; }
    public List<BuildingLevelType> Levels { get; set; }
    public string ModelName { get; set; }
    public short Name { get; set; }
    public sbyte Order { get; set; }
    public int Quest { get; set; }
    public int RecommendNum { get; set; }
    public sbyte TrainAcc { get; set; }
    public int TrainDelay { get; set; }
    public sbyte Type { get; set; }
    public sbyte W { get; set; }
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
