namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Where a battle comes from.</summary>
public enum BattleStartMode : byte
{
    Undefined,
    PvP,

    /// <summary>Against the server's side; its silence is no fault of the connection.</summary>
    ServerPvE,
    WithoutServerPvE,
    Replay,
    MapEditor,
}

/// <summary>Answers for the battle of the moment.</summary>
public static class BattleStartModeHelper
{
    public static bool IsUndefined => Mode == BattleStartMode.Undefined;
    public static bool IsPvP => Mode == BattleStartMode.PvP;
    public static bool IsServerPvE => Mode == BattleStartMode.ServerPvE;
    public static bool IsWithoutServerPvE => Mode == BattleStartMode.WithoutServerPvE;
    public static bool IsPvE => IsServerPvE || IsWithoutServerPvE;
    public static bool IsReplay => Mode == BattleStartMode.Replay;
    public static bool IsMapEditor => Mode == BattleStartMode.MapEditor;
    public static bool IsWithServer => IsPvP || IsServerPvE;

    /// <summary>The player only watches.</summary>
    public static bool IsOB => IsReplay || ClientBattleContext.IsOB || ClientBattleContext.IsEditorReplay;

    private static BattleStartMode Mode => ClientBattleContext.StartMode;
}
