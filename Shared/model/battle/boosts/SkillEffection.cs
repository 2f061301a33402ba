/*
 * Describes an effect of a skill as data: what it changes, on which targets, by how much and for
 * how long. The constants name effects, kinds of target and two ways to read an amount.
 * StrategyInfo reads the arrays to find its targets and amounts, and computeStrategyValue turns an
 * amount into a new value.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillEffection : Prototype
{
    public const string ADD = "add";
    public const string INCREASE_LIMIT = "increase_limit";
    public const string ADD_LIFE = "add_life";
    public const string ENERGY_ENSURE = "energy_ensure";
    public const string CONSTR_RADIUS = "constr_radius";
    public const string ADD_HQ_UNITS_BASE = "add_hq_units_base";
    public const string ADD_HQ_UNITS_INC = "add_hq_units_inc";
    public const string INCREASE_TRAINING_SPEED = "increase_training_speed";
    public const string INCREASE_UPGRADING_SPEED = "increase_upgrading_speed";
    public const string INCREASE_ARMOR = "increase_armor";
    public const string INCREASE_DAMAGE = "increase_damage";
    public const string UNLOCK = "unlock";
    public const string INCREASE_SIGHT = "increase_sight";
    public const string INCREASE_CP = "increase_cp";
    public const string INCREASE_EN_REGEN = "increase_en_regen";
    public const string INCREASE_REGEN = "increase_regen";
    public const string INCREASE_SPEED = "increase_speed";
    public const string INCREASE_COST = "increase_cost";
    public const string REMAIN_SPEED_FOREST = "remain_speed_forest";
    public const string RADIO_INTERCEPT = "radio_intercept";
    public const string INCREASE_BOOST_TIME = "increase_boost_time";
    public const string TYPE_BLD_ID = "bld_id";
    public const string TYPE_UNIT_ID = "unit_id";
    public const string TYPE_BOOST = "boost";
    public const int NUMBER = 1;
    public const int PERCENT = 2;
    /// <summary>
    /// As the first entry of TargetArray it stands for all types that the side has.
    /// </summary>
    public const int TARGET_ALL = -1;
    public const int INFANTRY_ONE = 0;
    public const int CONSTRUCTION_SITE = 3;
    public const int PLANE_TWO = 21;
    public const int PLANE_THREE = 22;

    public override int EntityType => 2005;

    public int ConditionId { get; set; }
    /// <summary>
    /// The energy guarantee multiplies it by TicksOfSecond, so it is read there as seconds.
    /// </summary>
    public int Duration { get; set; }
    public string Effection { get; set; }
    public int OneOff { get; set; }
    public string Target { get; set; }
    public int[] TargetArray { get; set; }
    public string Type { get; set; }
    public string Value { get; set; }
    /// <summary>
    /// A price change needs exactly two numbers here, the kind and then the amount.
    /// </summary>
    public int[] ValueArray { get; set; }

    /// <summary>
    /// valueType decides how change counts: 200 with -10 becomes 190 as NUMBER and 200 - 2000 / 100
    /// = 180 as PERCENT. The percentage is cut towards zero, so 55 with -10 becomes 50. An unknown
    /// kind leaves the value as it is.
    /// </summary>
    public static int computeStrategyValue(int value, int change, int valueType) => valueType switch
    {
        NUMBER => value + change,
        PERCENT => value + value * change / 100,
        _ => value,
    };
}
