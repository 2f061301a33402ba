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
public static class ApplicationUtils
{
    private static VyrScene m_curScene = VyrScene.None;
    private static VyrScene m_leftScene = VyrScene.None;
    private static SceneRequest? m_load;

    public static SCRuntimePlatforms RuntimePlatforms { get; } =
        SCRuntimePlatforms.Player | SCRuntimePlatforms.Standalone | GetSystem() | SCRuntimePlatforms.Production;

    public static bool IsEditor => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Editor);

    public static bool IsPlayer => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Player);

    public static bool IsEditorAndNotPlayer => IsEditor && !IsPlayer;

    public static bool IsNativePlayer => IsPlayer && !IsEditor;

    public static bool IsMobile => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Mobile);

    public static bool IsNativeAndroidOrIOS => IsNativePlayer && (IsAndroid || IsIOS);

    public static bool IsEditorOrStandalone => IsEditor || IsStandalone;

    public static bool IsStandalone => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Standalone);

    public static bool IsProduction => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Production);

    public static bool IsAndroid => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Android);

    public static bool IsIOS => RuntimePlatforms.HasFlag(SCRuntimePlatforms.IPhone);

    public static bool IsWeb => RuntimePlatforms.HasFlag(SCRuntimePlatforms.Web);

    public static bool IsObfuscated => false;

    public static bool IsSandbox => false;

    public static string ProjectPath => Folders.Content;

    /// <summary>The scene that was asked for last, unless it failed to load.</summary>
    public static VyrScene CurScene => m_load?.Error == null ? m_curScene : m_leftScene;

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

    public static void Quit() => ZintraManager.ExitGame();

    /// <summary>Leaves the current scene for another one. Only the logon may follow itself.</summary>
    public static void LoadScene(VyrScene scene)
    {
        if (scene is VyrScene.None or VyrScene.BattleReplay || !Enum.IsDefined(scene))
            throw new ArgumentException("scene=" + scene);
        EngineLog.Write(LogKind.Info, "Switch to " + scene + " scene");
        if (scene == CurScene && scene != VyrScene.Logon)
            return;
        m_leftScene = CurScene;
        if (LuaManager.Exists)
            LuaManager.Instance.SceneExit((int)m_leftScene);
        Assets.UnloadUnused();
        m_curScene = scene;
        WarnHaveBeenShown = false;
        m_load = ResourceMgr.Instance.LoadSceneAsync(GetScenePath(scene), () => OnSceneLoaded(scene));
    }

    public static void SendEmail(string email, string subject, string body) =>
        DeviceInfo.OpenUrl("mailto:" + email + "?subject=" + EscapeURL(subject) + "&body=" + EscapeURL(body));

    public static string EscapeURL(string text) => Uri.EscapeDataString(text);

    private static string GetScenePath(VyrScene scene) => $"VYR Assets/Scenes/{scene}/{scene}{(scene == VyrScene.Splash ? "" : "Scene")}";

    private static void OnSceneLoaded(VyrScene scene)
    {
        EngineLog.Write(LogKind.Info, "loadsceneasync finish");
        if (LuaManager.Exists)
            LuaManager.Instance.SceneLoad((int)scene);
    }

    private static SCRuntimePlatforms GetSystem()
    {
        if (OperatingSystem.IsWindows())
            return SCRuntimePlatforms.Windows;
        return OperatingSystem.IsMacOS() ? SCRuntimePlatforms.OSX : SCRuntimePlatforms.Linux;
    }
}

public static class RuntimePlatformNameUtils
{
    /// <summary>The name under which the bundles of this system are kept.</summary>
    public static string GetPlatformName()
    {
        if (ApplicationUtils.RuntimePlatforms.HasFlag(SCRuntimePlatforms.Windows))
            return "windows";
        return ApplicationUtils.RuntimePlatforms.HasFlag(SCRuntimePlatforms.OSX) ? "osx" : "linux";
    }
}
