namespace com.stonecrow.common.utils;

/// <summary>What the servers are told about this device and this run.</summary>
public static class SCSystemInfo
{
    private const string Undefined = "undefined";

    private static string? m_gameSessionId;

    /// <summary>One for every run.</summary>
    public static string GameSessionId => m_gameSessionId ??= ApplicationUtils.NewGuid();

    /// <summary>The same over all runs, until the stored settings are wiped.</summary>
    public static string? DeviceToken { get; private set; }

    public static string Platform { get; private set; } = Undefined;

    public static string DeviceModel { get; private set; } = Undefined;

    public static string DeviceModelLowercase { get; private set; } = Undefined;

    public static int SDKLevel { get; private set; } = -999;

    public static string OSVersion { get; private set; } = Undefined;

    /// <summary>The distribution channel, as the bridge to the publisher's platform reports it.</summary>
    public static string Country { get; set; } = "";

    public static bool IsAdvertisingTrackingEnabled => true;

    // No advertising identifier exists on this kind of device, so it never gets ready.
    public static bool IsAdvertisingInfoReady => false;

    public static string? AdvertisingIdentifier => null;

    public static bool AdvertisingTrackingEnabled => false;

    /// <summary>Call once, before the logon.</summary>
    public static void Initialize()
    {
        Platform = GetPlatform();
        DeviceModel = DeviceInfo.Model;
        DeviceModelLowercase = DeviceModel.ToLowerInvariant();
        SDKLevel = GetSDKLevel();
        OSVersion = GetOSVersion();
        try
        {
            DeviceToken = ReadDeviceToken();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
        }
    }

    public static int GetSDKLevel() => OnMainThread(0, -998);

    public static string GetOSVersion() => OnMainThread("", "exception");

    public static string GetDeviceUID() => DeviceInfo.Id;

    public static string? IsDebuggable() => null;

    /// <summary>The number in a version text, if there is exactly one.</summary>
    public static string NormalizeOSVersion(string? version)
    {
        if (string.IsNullOrEmpty(version))
            return "";
        version = version.Trim();
        var numbers = version.Split([' ', '_'], StringSplitOptions.RemoveEmptyEntries)
            .Where(piece => piece.All(c => char.IsAsciiDigit(c) || c == '.')).ToList();
        return numbers.Count == 1 ? numbers[0] : version;
    }

    private static string GetPlatform()
    {
        if (OperatingSystem.IsWindows())
            return "Windows";
        return OperatingSystem.IsMacOS() ? "OSX" : "Linux";
    }

    private static string ReadDeviceToken()
    {
        var key = ClientConfiguration.Instance.PrefKeys.DeviceToken;
        var token = Preferences.GetString(key);
        if (token != "")
            return token;
        token = ApplicationUtils.NewGuid();
        Preferences.SetString(key, token);
        Preferences.Save();
        return token;
    }

    private static T OnMainThread<T>(T value, T otherwise)
    {
        try
        {
            VYRDebug.AssertMainThread();
            return value;
        }
        catch (AssertException error)
        {
            SCDebug.Exception(error);
            return otherwise;
        }
    }
}
