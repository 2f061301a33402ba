/*
 * Defines a daily contract: what the player has to do, who may get it and what it gives. Type
 * selects the kind of task, Subtype and Param narrow it down, and Value holds the amount. Daily
 * points to this definition and adds the player's own state and count, so one definition can serve
 * many players.
 */
using com.stonecrow.vyr.functions;

namespace com.stonecrow.vyr.entities;

/// <summary>The definition of a daily contract.</summary>
[TextFields(nameof(Type), nameof(Subtype), nameof(Param), nameof(Value))]
public partial class DailyType : Entity
{
    public const sbyte CATEGORY_SPECIAL = 50;

    /// <summary>
    /// Values for Type. The numbering has gaps, with no 2, 3, 5 or 9 here, so the numbers can't be
    /// used as a dense index. Renumbering would change the meaning of definitions that already hold
    /// them.
    /// </summary>
    public const int TYPE_UPGRADE_UNIT = 0;
    public const int TYPE_UPGRADE_BUILDING = 1;
    public const int TYPE_PVP_WINS = 4;
    public const int TYPE_BUY = 6;
    public const int TYPE_BUY_BOOST = 7;
    public const int TYPE_BUY_BOOST_BY_TARGET = 8;
    public const int TYPE_LOTTERY = 10;
    public const int TYPE_CHAT = 11;
    public const int TYPE_BATTLE_ACHIEVE = 12;
    public const int TYPE_COST_GOLD = 13;
    public const int TYPE_COST_CREDITS = 14;
    public const int TYPE_OPEN_CRATE = 15;
    public const int TYPE_USE_BOOST = 16;
    public const int TYPE_DAILY_LOGIN = 17;
    /// <summary>
    /// A subtype has a meaning only together with Type: 1 is an upgrade identifier for upgrade
    /// tasks and the PvP total for PvP tasks. Check Type before comparing.
    /// </summary>
    public const int SUBTYPE_UPGRADE_ID = 1;
    public const int SUBTYPE_UPGRADE_CATEGORY = 2;
    public const int SUBTYPE_PVP_TOTAL = 1;
    public const int SUBTYPE_PVP_SURVIVE_15 = 3;
    public const int SUBTYPE_PVP_CONSECUTIVE = 5;
    /// <summary>
    /// Values for Param in PvP tasks. Zero accepts any battle, so a definition that leaves Param
    /// unset isn't limited to one mode.
    /// </summary>
    public const int PARAM_PVP_ANY = 0;
    public const int PARAM_PVP_WORLD_WAR = 1;
    public const int PARAM_PVP_TOURNAMENT = 2;
    public const int PARAM_PVP_SKIRMISH = 3;
    public const int PARAM_PVP_2x2 = 4;
    public const int SUBTYPE_BOOST_CATEGORY_BLUE = 0;
    public const int SUBTYPE_BOOST_CATEGORY_RED = 1;
    public const int SUBTYPE_BOOST_CATEGORY_GOLD = 2;
    /// <summary>
    /// Stands apart from the colours 0 to 2, so a test for one colour must handle this value
    /// separately.
    /// </summary>
    public const int SUBTYPE_BOOST_CATEGORY_ANY = 5;
    /// <summary>
    /// Subtypes of TYPE_BATTLE_ACHIEVE begin here and again count from 0, overlapping the boost
    /// categories above. Trained, killed and used tasks are mixed in this range, so the number
    /// alone doesn't show the kind of action.
    /// </summary>
    public const int SUBTYPE_BATTLE_ACHIEVE_AIRPLANES_TRAINED = 0;
    public const int SUBTYPE_BATTLE_ACHIEVE_NAVY_TRAINED = 1;
    public const int SUBTYPE_BATTLE_ACHIEVE_BOMBERS_DROPS = 2;
    public const int SUBTYPE_BATTLE_ACHIEVE_BOMBERS_HQ = 3;
    public const int SUBTYPE_BATTLE_ACHIEVE_IHEAVY_KILLED_VEHICLES = 4;
    public const int SUBTYPE_BATTLE_ACHIEVE_FORTRESS_KILLED_INFANTRY = 5;
    public const int SUBTYPE_BATTLE_ACHIEVE_HAMMER_DESTRUCTED = 6;
    public const int SUBTYPE_BATTLE_ACHIEVE_ARTILLERY_KILLED = 7;
    public const int SUBTYPE_BATTLE_ACHIEVE_HELICOPTERS_KILLED = 8;
    public const int SUBTYPE_BATTLE_ACHIEVE_FIGHTERS_KILLED = 9;
    public const int SUBTYPE_BATTLE_ACHIEVE_AMPHIBIAN_DESTRUCTED = 10;
    public const int SUBTYPE_BATTLE_ACHIEVE_SUBMARINES_KILLED = 11;
    public const int SUBTYPE_BATTLE_ACHIEVE_SHIELD_USED = 12;
    public const int SUBTYPE_BATTLE_ACHIEVE_FOREST_KILLED = 13;
    public const int SUBTYPE_BATTLE_ACHIEVE_IHEAVY_TRAINED = 14;
    public const int SUBTYPE_BATTLE_ACHIEVE_FIREBAT_SNIPER_TRAINED = 15;
    public const int SUBTYPE_BATTLE_ACHIEVE_FIREBAT_SNIPER_KILLED = 16;
    public const int SUBTYPE_BATTLE_ACHIEVE_FORTRESS_TRAINED = 17;
    public const int SUBTYPE_BATTLE_ACHIEVE_HELICOPTERS_TRAINED = 18;
    public const int SUBTYPE_BATTLE_ACHIEVE_HAMMER_TRAINED = 19;
    public const int SUBTYPE_BATTLE_ACHIEVE_AMPHIBIAN_TRAINED = 20;
    public const int SUBTYPE_BATTLE_ACHIEVE_ARTILLERY_TRAINED = 21;
    public const int SUBTYPE_BATTLE_ACHIEVE_FIGHTERS_TRAINED = 22;
    public const int SUBTYPE_BATTLE_ACHIEVE_SUBMARINES_TRAINED = 23;
    /// <summary>
    /// Buildings constructed take 30 to 34 and the same buildings destroyed take 40 to 44 in the
    /// same order. Barracks, for example, are 33 when constructed and 43 when destroyed; keep the
    /// difference of 10 when adding a pair.
    /// </summary>
    public const int SUBTYPE_BATTLE_ACHIEVE_SUPPLY_DEPOT_CONSTRUCTED = 30;
    public const int SUBTYPE_BATTLE_ACHIEVE_POWER_PLANT_CONSTRUCTED = 31;
    public const int SUBTYPE_BATTLE_ACHIEVE_CONSTR_YARD_CONSTRUCTED = 32;
    public const int SUBTYPE_BATTLE_ACHIEVE_BARRACKS_CONSTRUCTED = 33;
    public const int SUBTYPE_BATTLE_ACHIEVE_ASSAULT_FACTORY_CONSTRUCTED = 34;
    public const int SUBTYPE_BATTLE_ACHIEVE_SUPPLY_DEPOT_DESTRUCTED = 40;
    public const int SUBTYPE_BATTLE_ACHIEVE_POWER_PLANT_DESTRUCTED = 41;
    public const int SUBTYPE_BATTLE_ACHIEVE_CONSTR_YARD_DESTRUCTED = 42;
    public const int SUBTYPE_BATTLE_ACHIEVE_BARRACKS_DESTRUCTED = 43;
    public const int SUBTYPE_BATTLE_ACHIEVE_ASSAULT_FACTORY_DESTRUCTED = 44;
    public const int SUBTYPE_BATTLE_ACHIEVE_BONUS_CHESTS_PICKED = 50;
    /// <summary>
    /// The BAT subtypes have their own block from 1000, clear of the numbers above. It has gaps
    /// too, such as 1001, 1004 and 1005.
    /// </summary>
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_BOMBERS_TRAINED = 1000;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_INFANTRY_TRAINED = 1002;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_VEHICLES_TRAINED = 1003;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_BUILDINGS_ERASED = 1006;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_INFANTRY_KILLED = 1007;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_BOOSTS_USED = 1008;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_FLAGS_CAPTURED = 1009;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_RESOURCE_BOX = 1010;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_UNITS_KILLED = 1011;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_UNITS_SHIPS_KILLED = 1012;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_UNITS_AIR_KILLED = 1013;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_VEHICLES_KILLED = 1014;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_ILIGHT_DESTRUCTED = 1015;
    public const int SUBTYPE_BATTLE_ACHIEVE_BAT_MANAGER_DESTRUCTED = 1016;

    public override int EntityType => EntityTypes.DAILY_TYPE;

    public sbyte Fract { get; set; }
    public sbyte Category { get; set; }
    public int Type { get; set; }
    public sbyte Subtype { get; set; }
    public string Desc { get; set; }
    public sbyte Difficulty { get; set; }
    /// <summary>
    /// The level and rank ranges use an sbyte for the lower end and a short for the upper, so only
    /// the upper end can go beyond 127.
    /// </summary>
    public sbyte LevelMin { get; set; }
    public short LevelMax { get; set; }
    public sbyte RankMin { get; set; }
    public short RankMax { get; set; }
    public int Value { get; set; }
    public int Param { get; set; }
    public int Xp { get; set; }
    public int GiveG { get; set; }
    public int GiveC { get; set; }
    public int GiveT { get; set; }
    public int Probability { get; set; }
    public string[] Location { get; set; }
    public string Icon { get; set; }

    /// <summary>
    /// Holds function objects and is marked to stay out of serialization, so a definition read from
    /// serialized data doesn't bring them along.
    /// </summary>
    [SerializationIgnore]
    public List<SingleIntegerFunction> Contrib { get; set; }
}
