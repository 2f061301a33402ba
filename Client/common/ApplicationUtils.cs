using com.stonecrow.vyr.scenes;

namespace com.stonecrow.ember.utils;

/// <summary>What the program runs on.</summary>
[Flags]
public enum SCRuntimePlatforms
{
    Editor = 1,
    Player = 2,
    Standalone = 16,
    Mobile = 32,
    Windows = 256,
    OSX = 512,
    Linux = 1024,
    Web = 2048,
    IPhone = 4096,
    Android = 8192,
    WinPhone = 16384,
    Production = 16777216,
}

/// <summary>What the program is, which scene it shows, and what all connections know of its pauses.</summary>
public static partial class ApplicationUtils
{
    public static SCRuntimePlatforms RuntimePlatforms { get; } =
        SCRuntimePlatforms.Player | SCRuntimePlatforms.Standalone | GetSystem() | SCRuntimePlatforms.Production;

    public static bool IsProduction => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Production);

    /// <summary>The scene that was asked for last.</summary>
    public static VyrScene CurScene { get; private set; } = VyrScene.None;

    /// <summary>How often the program was paused.</summary>
    public static int PauseCount { get; set; }

    /// <summary>A player who comes back from a pause is told that the connection may suffer.</summary>
    public static bool ShowWarnOnResume { get; set; }

    public static bool InResuming { get; set; }

    public static bool WarnHaveBeenShown { get; set; }

    /// <summary>The next pause is only the visit to another program to sign in.</summary>
    public static bool IgnoreNextResume { get; set; }

    /// <summary>A new random identifier: 32 hexadecimal digits.</summary>
    public static string NewGuid() => Guid.NewGuid().ToString("N");

    public static void Quit() => GameLoop.Quit();

    /// <summary>Leaves the current scene for another one. Only the logon may follow itself.</summary>
    public static void LoadScene(VyrScene scene)
    {
        if (scene is VyrScene.None or VyrScene.BattleReplay || !Enum.IsDefined(scene))
            throw new ArgumentException("scene=" + scene);
        EngineLog.Write(LogKind.Info, "Switch to " + scene + " scene");
        if (scene == CurScene && scene != VyrScene.Logon)
            return;
        CurScene = scene;
        WarnHaveBeenShown = false;
        SceneLoader.Load(scene == VyrScene.Splash ? scene.ToString() : scene + "Scene");
    }

    private static SCRuntimePlatforms GetSystem()
    {
        if (OperatingSystem.IsWindows())
            return SCRuntimePlatforms.Windows;
        return OperatingSystem.IsMacOS() ? SCRuntimePlatforms.OSX : SCRuntimePlatforms.Linux;
    }
}
