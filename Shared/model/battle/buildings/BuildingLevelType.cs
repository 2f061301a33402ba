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

    public override int EntityType => 7;

    /// <summary>Of all damage it lets 50 / (50 + Armor) through: 50 halves it. A site has a quarter of it.</summary>
    public short Armor { get; set; }

    /// <summary>The per cent of the damage that a boost keeps off. Boosts set it.</summary>
    public short ArmorBonus { get; set; }

    /// <summary>Which of a weapon's three damages it takes.</summary>
    public sbyte ArmorType { get; set; }

    /// <summary>2 for what can be built, 1 for what has to be researched first, 0 for what is never on offer.</summary>
    public sbyte Available { get; set; }

    /// <summary>What it trains, in the order of the buttons.</summary>
    public List<UnitType> Barracks { get; set; }

    /// <summary>What must stand before: "13*2;10*1;" is two buildings of the level 13 and one of the level 10.</summary>
    public string Contrib { get; set; }

    /// <summary>Above 0 what it uses, below 0 what it supplies.</summary>
    public short Energy { get; set; }

    /// <summary>Nothing reads it.</summary>
    public short EnergyInit { get; set; }

    /// <summary>
    /// How many may stand, for each level of the headquarters. Players read it; only battles with FeaturesForHQ5Balance
    /// keep to it.
    /// </summary>
    public int[] HqCount { get; set; }

    public int Life { get; set; }

    /// <summary>Nothing reads it.</summary>
    public string[] Mesh { get; set; }

    /// <summary>Nothing reads it: no building sees into a forest.</summary>
    public sbyte OpenAir { get; set; }

    /// <summary>From how far it spots hidden units on land, in cells; 0 for not at all.</summary>
    public sbyte OpenGround { get; set; }

    /// <summary>From how far it spots submarines, in cells; 0 for not at all.</summary>
    public sbyte OpenWater { get; set; }

    /// <summary>OpenGround, OpenAir and OpenWater. Derived by init.</summary>
    public sbyte[] Opens { get; set; }

    /// <summary>The gold that building it costs, or upgrading to it.</summary>
    public int Price { get; set; }

    /// <summary>The gold for whoever razes it, in missions that pay for kills.</summary>
    public int Price_melee { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int Radar { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int RankPvp { get; set; }

    /// <summary>Life that it regains in a minute.</summary>
    public short Regen { get; set; }

    /// <summary>Regen without boosts. Derived by init.</summary>
    public short RegenInit { get; set; }

    /// <summary>Ticks from one paid repair until the next is allowed.</summary>
    public int RepairPause { get; set; }

    /// <summary>The gold for a repair from nothing to its full life.</summary>
    public short RepairPrice { get; set; }

    /// <summary>What razing it counts in a match.</summary>
    public int Score { get; set; }

    /// <summary>What razing it adds to the score of whoever does.</summary>
    public int Score_melee { get; set; }

    /// <summary>How far it sees, in cells.</summary>
    public int Sight { get; set; }

    /// <summary>Sight without boosts. Derived by init.</summary>
    public int SightInit { get; set; }

    /// <summary>Ticks of its construction, or of the upgrade to it.</summary>
    public int TimeConstr { get; set; }

    /// <summary>TimeConstr without boosts. Derived by tuning.</summary>
    public int TimeConstrInit { get; set; }

    /// <summary>Nothing reads it.</summary>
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

        if (battle.Version < RulesSince.SkilledBuilders)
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
