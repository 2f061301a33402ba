namespace com.stonecrow.vyr.scenes;

public enum VyrScene
{
    None = -1,
    Logon = 0,
    Main = 1,
    BattleLoading = 2,
    Battle = 3,
    BattleLogout = 4,
    Relogon = 5,

    /// <summary>Only the name of a state: replays run in the scene of the battle.</summary>
    BattleReplay = 6,
    Splash = 7,
}
