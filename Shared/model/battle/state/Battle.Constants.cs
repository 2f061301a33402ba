/*
 * Names the rows of the number tables, the versions and the fixed values that the rules of a
 * battle share. A row constant is the index of a table's first row, so a gap before the next
 * constant means that the table takes more rows. Battle's init reads several of them: cos and
 * random pick rows, the version and feature constants settle which rules apply, and some counts
 * size arrays.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    // Rows of MiscData. Some tables take more than one.
    public const int octant_dir = 0;
    public const int dir_cells = 1;
    public const int way_to_dir = 2;
    public const int offset_to_dir = 3;
    public const int fire_dir_matrix = 4;
    public const int fog_view_size = 5;
    public const int fog_view_decr = 6;
    /// <summary>
    /// Takes rows 7 and 8, as step_y begins at 9; a row inserted here would shift the later indexes
    /// away from the data.
    /// </summary>
    public const int step_x = 7;
    public const int step_y = 9;
    public const int step_off = 10;
    public const int step_count = 13;
    public const int group_dir_xy = 15;
    public const int arctan = 16;
    /// <summary>
    /// init cuts this row so that index 0 holds 100; code that reads cosines from the start has to
    /// run after that.
    /// </summary>
    public const int cos = 17;
    public const int arccos = 18;
    public const int wall_num = 19;
    public const int wall_angle = 20;
    public const int misc_data_count = 21;

    // Rows of MintData.
    public const int random = 0;
    public const int mint_data_count = 1;

    /// <summary>
    /// Also stands for a side whose own version is below 1; the battle then runs by the lowest
    /// version among its sides.
    /// </summary>
    public const int VERSION_CURR = 184;
    public const int VERSION_MIN = 176;
    public const sbyte FOG_REPLAY_ON = 0;
    public const sbyte FOG_REPLAY_OFF = 1;
    public const sbyte DIFFICULTY_NORMAL = 0;
    public const sbyte DIFFICULTY_HARD = 1;
    public const sbyte DIFFICULTY_HEROIC = 2;
    public const short UNIT_TRAIN_HASTE = 10;
    public const short CONSTRUCTION_HASTE = 10;
    public const sbyte ARMOR_COEFF = 50;
    public const int WARN_MAX_DISTANCE = 640000;
    public const int DUMMY_ID_DIAP = 10000000;
    public const int TYPE_ID_DIAP = 1000000;
    public const int FACTORY_ID_DIAP = 1000;
    /// <summary>
    /// Bits of FeaturesFlag, so each needs a power of two: a flag of 3 asks for this one and the
    /// next.
    /// </summary>
    public const sbyte FEATURES_PATHFINDING_CROSS_AND_FAST_RESPONSE = 1;
    public const sbyte FEATURES_PATHFINDING_WALLED_AND_LONG_PATHS = 2;
    public const sbyte FEATURES_SINGLE_SIDE_SURRENDER = 4;
    public const sbyte ACHIEVEMENTS_NONE = 0;
    public const sbyte ACHIEVEMENTS_PVE = 1;
    public const sbyte ACHIEVEMENTS_PVP = 2;
    public const sbyte ACHIEVEMENTS_GIFT_BOX_ONLY = 3;
    public const sbyte PASS_COORD_INACTIVE = 0;
    public const sbyte PASS_COORD_READ = 1;
    public const sbyte PASS_COORD_WRITE = 2;
    public const sbyte QD_LIST_SIZE = 10;
    public const int BUILDING_BAND = 1;
    public const int STAT_KILL_MILLI_FROM = 100;
    public const int STAT_KILL_MILLI_TO = 1000;
    public const int STAT_LOST_MILLI_FROM = 125;
    public const int STAT_LOST_MILLI_TO = 250;
    public const int REGENERATION_DELAY = 50;
    public const sbyte SHIELD_RADIUS = 8;
    public const short SHIELD_BONUS = 20;
    public const short SHIELD_INTERVAL = 4;
    public const sbyte FOG_GENERATOR_RADIUS = 8;
    public const sbyte GAI_INTERVAL = 10;
    public const sbyte REPAIR_HP_PER_TICK = 50;
    public const sbyte FLIGHT_ACCELERATE_LENGTH = 10;
    public const short RETRANSLATOR_RADIUS = 800;
    public const short FRIENDLY_FIRE = 50;
    public const short GAI_BUILDING_DAMAGE_BONUS = 30;
    public const short WIN_DELAY = 40;
    public const short CRC_CHEAT_DELAY = 200;
    public const sbyte CHEST_SEARCH_INTERVAL = 4;
    public const sbyte BOMBARD_UNDERFIRE = 2;
    public const int FOREST_SHOT_ACCURACY = 50;
    public const sbyte CELL_SCHEDULE_COUNT = 8;
    public const sbyte WIN_ALLIANCE_UNKNOWN = -2;
    public const sbyte WIN_ALLIANCE_CANCEL = -1;
    public const int MATRIX_SIZE = 31;
    /// <summary>
    /// The middle index of MATRIX_SIZE: 31 is 15 on each side plus the middle one, so the two must
    /// change together.
    /// </summary>
    public const int MATRIX_XY = 15;
    public const int FOG_VIEW_CENTER = 15;
    public const sbyte FOG_LINES_MAX = 50;
    public const sbyte DIE_LENGTH = 30;
    public const sbyte ACTION_SOUND_PERIOD = 80;
    public const sbyte CRC_COUNT = 20;

    /// <summary>The size of a new reservation ring: one place always stays free.</summary>
    public const int CELL_SCHEDULE_COUNT1 = CELL_SCHEDULE_COUNT + 1;
}
