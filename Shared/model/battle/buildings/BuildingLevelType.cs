using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public sealed partial class BuildingLevelType : Prototype
{
    public const sbyte ARMOR_TYPE_LIGHT = 0;
    public const sbyte ARMOR_TYPE_MEDIUM = 1;
    public const sbyte ARMOR_TYPE_HEAVY = 2;
    public const sbyte NOT_AVAILABLE = 0;
    public const sbyte AVAILABLE = 1;
    public const sbyte RESEARCHED = 2;
    private const int TUNING_VERSION = 130;

    public override int EntityType => 7;

    public short Armor { get; set; }
    public short ArmorBonus { get; set; }
    public sbyte ArmorType { get; set; }
    public sbyte Available { get; set; }
    public List<UnitType> Barracks { get; set; }
    public string Contrib { get; set; }
    public short Energy { get; set; }
    public short EnergyInit { get; set; }
    public int[] HqCount { get; set; }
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

    /// <summary>The prerequisites of the level, read from <c>Contrib</c>.</summary>
    [SerializationIgnore]
    public List<Contribution> ParsedContribs { get; private set; }

    /// <summary>By what the level is counted as a prerequisite, on every side and in every faction.</summary>
    public int Kind => Id % Battle.TYPE_ID_DIAP % 100;

    public void init()
    {
        foreach (WeaponType weapon in Weapons)
        {
            weapon.init();
        }

        Opens = [OpenGround, OpenAir, OpenWater];
        EnergyInit = Energy;
        SightInit = Sight;
        RegenInit = Regen;
        initContribs();
    }

    /// <summary>Shortens the construction by the skill of the side.</summary>
    public void tuning(Battle battle, BattleSide side)
    {
        if (TimeConstrInit != 0)
        {
            TimeConstr = TimeConstrInit;
        }
        else
        {
            TimeConstrInit = TimeConstr;
        }

        if (battle.Version < TUNING_VERSION)
        {
            return;
        }

        TimeConstr -= TimeConstr * side.SkillConstr / 100;
        TimeConstrInit = TimeConstr;
    }

    /// <summary>Reads entries of the form "type*count;". A semicolon without a star before it keeps the digits.</summary>
    public void initContribs()
    {
        ParsedContribs = new List<Contribution>(2);
        if (string.IsNullOrEmpty(Contrib))
        {
            return;
        }

        int idBase = Id / 1000000 * 1000000;
        int type = 0;
        sbyte count = 0;
        bool star = false;
        foreach (char c in Contrib)
        {
            if (c == '*')
            {
                star = true;
            }
            else if (c == ';')
            {
                if (star)
                {
                    ParsedContribs.Add(new Contribution { Id = idBase + type, Count = count });
                    type = 0;
                    count = 0;
                }

                star = false;
            }
            else if (c is >= '0' and <= '9')
            {
                if (star)
                {
                    count = (sbyte)(count * 10 + (c - '0'));
                }
                else
                {
                    type = type * 10 + (c - '0');
                }
            }
        }

        if (star)
        {
            ParsedContribs.Add(new Contribution { Id = idBase + type, Count = count });
        }
    }
}
