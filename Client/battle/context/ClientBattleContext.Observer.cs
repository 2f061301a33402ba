namespace com.stonecrow.vyr.scenes.battle;

public static partial class ClientBattleContext
{
    public static Action? OnStartBattle;
    public static bool IsOB { get; set; }
    public static bool IsFriendOB { get; set; }
    public static bool IsOBQuit { get; set; }
    public static int ReplaySideId { get; set; }
    public static ClientBattleSide? ObSide { get; private set; }
    public static Dictionary<int, ClientBattleSide> ObSides { get; private set; } = null!;
    public static ClientBattleSideOwn OwnSide { get; set; } = null!;
    public static bool GlobalVisible { get; set; }
    public static bool AllianceColor { get; set; }
    public static bool FullScreenCamera { get; set; }
    public static int CurrentSideId => throw Unbuilt.Yet;
    public static bool CanOpenGlobalVisible => throw Unbuilt.Yet;
    public static ClientBattleSide GetObSide(int id, string name) => throw Unbuilt.Yet;
    public static void MoveCameraToOwnSide() => throw Unbuilt.Yet;
}
