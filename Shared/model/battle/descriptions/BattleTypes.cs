/*
 * Numbers the kinds of battle and turns a number into its name. getName takes the name from the
 * table for 0 to 13, builds one for the numbers up to 29 and throws above that.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The kinds of battle.</summary>
public static class BattleTypes
{
    public const int TRAINING = 0;
    public const int RANDOM = 1;
    public const int TOURNAMENT = 2;
    public const int PVE = 3;
    public const int SKIRMISH = 4;
    public const int ROOM = 5;
    public const int RANKING = 6;
    public const int MATCHING = 7;
    public const int RANKING_PVE2 = 8;
    public const int MATCHING_PVE2 = 9;
    public const int MATCHING_CHAOS = 10;
    public const int CLAN_COMPETITION = 11;
    public const int MATCHING_DEFENCE = 12;
    public const int MATCHING_BRASK = 13;

    /// <summary>
    /// The highest number that gets a built name: 20 gives PLAY_HALL_TYPE_20, while 30 throws.
    /// </summary>
    private const int LastNumbered = 29;

    /// <summary>
    /// The position in the array is the type's number, so the order must match the constants, and a
    /// new type belongs at the end with the next number.
    /// </summary>
    private static readonly string[] Names =
    [
        nameof(TRAINING), nameof(RANDOM), nameof(TOURNAMENT), nameof(PVE), nameof(SKIRMISH), nameof(ROOM),
        nameof(RANKING), nameof(MATCHING), nameof(RANKING_PVE2), nameof(MATCHING_PVE2), nameof(MATCHING_CHAOS),
        nameof(CLAN_COMPETITION), nameof(MATCHING_DEFENCE), nameof(MATCHING_BRASK),
    ];

    /// <summary>
    /// The limit follows the length of Names: 13 is a type, 14 is not.
    /// </summary>
    public static bool isType(int type) => type >= 0 && type < Names.Length;

    /// <exception cref="StoneCrowRunTimeException">The number is above those reserved for play halls.</exception>
    public static string getName(int type)
    {
        if (isType(type))
        {
            return Names[type];
        }

        if (type > LastNumbered)
        {
            throw new StoneCrowRunTimeException("this type : " + type + " is not supported");
        }

        return "PLAY_HALL_TYPE_" + type;
    }

    /// <summary>Whether friends may watch a battle of this type.</summary>
    public static bool isFriendsOB(int battleType) =>
        battleType is TRAINING or ROOM or RANKING or MATCHING or RANKING_PVE2 or MATCHING_PVE2;
}
