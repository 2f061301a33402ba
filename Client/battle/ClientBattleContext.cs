using com.stonecrow.common.network;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The battle that is being prepared, fought or watched.</summary>
public static partial class ClientBattleContext
{
    public static BattleStartMode StartMode { get; set; }

    /// <summary>The connection to the battle's server; null in a battle without one.</summary>
    public static Network? Network { get; set; }

    public static ClientBattleDescription? Description { get; set; }

    /// <summary>The player watches.</summary>
    public static bool IsOB { get; set; }

    /// <summary>The player watches a friend.</summary>
    public static bool IsFriendOB { get; set; }

    public static bool IsEditorReplay { get; set; }

    /// <summary>The side from which the battle is watched; below 1 when it is played.</summary>
    public static int ReplaySideId { get; set; }
}
