/*
 * Turns a list of alliances into a single configuration code and turns that code back into side
 * size, alliance count and player count. getConfiguration produces the code that the other methods
 * take; the class keeps no state.
 */
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities;

/// <summary>How the players of a battle are grouped.</summary>
public static class MissionPlayersConfiguration
{
    public const int CONFIGURATION1x1 = 1;
    public const int CONFIGURATION1x1x1 = 2;
    public const int CONFIGURATION1x1x1x1 = 4;
    /// <summary>
    /// sideSize compares against this value: codes below 8 give 1 player and the rest give 2, so
    /// the order of the numbers matters.
    /// </summary>
    public const int CONFIGURATION2x2 = 8;
    public const int CONFIGURATION2x1 = 16;

    /// <summary>
    /// Arms are tried from the top. With two alliances, player counts 2 and 2 give 8, 2 and 1 give
    /// 16, and 1 and 1 give 1.
    /// </summary>
    public static int getConfiguration(List<BattleAllianceDescription> alliances) => alliances.Count switch
    {
        2 when alliances[0].Players.Count != 2 => CONFIGURATION1x1,
        2 => alliances[1].Players.Count == 2 ? CONFIGURATION2x2 : CONFIGURATION2x1,
        3 => CONFIGURATION1x1x1,
        _ => CONFIGURATION1x1x1x1,
    };

    /// <summary>The number of players on one side.</summary>
    public static int sideSize(int configuration) => configuration < CONFIGURATION2x2 ? 1 : 2;

    /// <summary>The number of alliances.</summary>
    public static int allianceSize(int configuration) => configuration switch
    {
        CONFIGURATION1x1 or CONFIGURATION2x2 or CONFIGURATION2x1 => 2,
        CONFIGURATION1x1x1 => 3,
        CONFIGURATION1x1x1x1 => 4,
        _ => throw new ArgumentException("invalid players configuration" + configuration),
    };

    /// <summary>The number of players in the battle.</summary>
    public static int sizeAmount(int configuration) => configuration switch
    {
        CONFIGURATION1x1 => 2,
        CONFIGURATION1x1x1 or CONFIGURATION2x1 => 3,
        CONFIGURATION1x1x1x1 or CONFIGURATION2x2 => 4,
        _ => throw new StoneCrowRunTimeException(),
    };
}
