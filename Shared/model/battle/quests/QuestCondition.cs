/*
 * Numbers the conditions that quests store in Quest.Mission, where BattleAct compares them to give
 * some kinds extra treatment. isOfPick singles out the six that concern picked units or buildings;
 * a new condition of that sort has to be added to its list, as any other value gives false.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>What a quest or a loss waits for.</summary>
public static class QuestCondition
{
    public const sbyte DESTROY_EVERYTHING = 0;
    public const sbyte DESTROY_BUILDINGS_ALL = 1;
    public const sbyte DESTROY_MAIN_HQ = 2;
    public const sbyte IMMEDIATELY = 3;
    public const sbyte DESTROY_BUILDINGS_SPECIFIC = 10;
    public const sbyte DESTROY_UNITS_SPECIFIC = 11;
    public const sbyte EVACUATE_UNITS_SPECIFIC = 12;
    public const sbyte CAPTURE_FLAGS = 13;
    public const sbyte TIMER_END = 14;
    public const sbyte DESTROY_BASE = 15;
    public const sbyte EVACUATE_UNITS_FAST = 16;
    public const sbyte TICK_REACHED = 17;
    /// <summary>
    /// Completing such a quest also clears the battle's GatherArea.
    /// </summary>
    public const sbyte GATHER_AREA = 18;
    public const sbyte CONSTRUCTION_FINISHED = 19;
    public const sbyte FLAG_PROGRESS = 20;
    public const sbyte SELECT_SPECIFIC = 100;
    public const sbyte REACH_AREA = 101;
    public const sbyte CLEAR_FOG = 102;
    public const sbyte BOMBARD_AREA = 103;
    public const sbyte SIEGE_SPECIFIC = 104;
    public const sbyte COUNTER = 105;
    public const sbyte BONUS_CHEST_ACTIVATE = 106;
    /// <summary>
    /// When completion makes the script jump, the chest that the side picked last gives the
    /// coordinate for the markup.
    /// </summary>
    public const sbyte BONUS_CHEST_PICK = 107;
    public const sbyte BUILDING_HEALTHY = 108;
    public const sbyte CHECK_POINT_PICK = 109;

    /// <summary>Whether it is about the units or buildings that the script has picked.</summary>
    internal static bool isOfPick(int condition) => condition
        is DESTROY_BUILDINGS_SPECIFIC or DESTROY_UNITS_SPECIFIC or EVACUATE_UNITS_SPECIFIC or EVACUATE_UNITS_FAST
        or SIEGE_SPECIFIC or BUILDING_HEALTHY;
}
