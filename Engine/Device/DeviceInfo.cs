/*
 * Tells the program about its machine and passes a few requests on to it. The model and processor
 * names are read once, when the class is first initialised, and kept. The id, graphics, battery
 * and clipboard go through the current EngineHost at each call, so a host must be there by then.
 * The network answer is kept for a while, and addresses are checked before the platform opens
 * them.
 */
using System.IO;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Engine;

public enum BatteryStatus { Unknown, Charging, Discharging, NotCharging, Full }

/// <summary>What the program runs on.</summary>
public static class DeviceInfo
{
    const int OnlineCheckMilliseconds = 1000;

    /// <summary>
    /// Uri gives schemes in lower case, so entries must be lower case; an address that begins with
    /// HTTPS still matches.
    /// </summary>
    static readonly string[] webSchemes = ["http", "https", "mailto"];
    static bool isOnline;
    static long nextOnlineCheck;

    public static string Model { get; } = ReadModel();

    /// <summary>The same over all runs of this player.</summary>
    public static string Id => EngineHost.Current.StorageSystem.DeviceId;
    public static string Processor { get; } = ReadProcessor();
    public static string GraphicsName => EngineHost.Current.Platform.GraphicsName;
    /// <summary>
    /// The shift divides by 1048576, so 8 GiB gives 8192. It counts what the garbage collector may
    /// use, which a limit on the process can lower.
    /// </summary>
    public static int MemoryMb => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>0 when the processor draws.</summary>
    public static int GraphicsMemoryMb => EngineHost.Current.Platform.GraphicsMemoryMb;

    /// <summary>Whether there is a network at all; may be asked in every frame.</summary>
    public static bool IsOnline
    {
        get
        {
            if (Clock.Milliseconds < nextOnlineCheck)
                return isOnline;
            // Asked at 5000, the answer serves calls up to 5999, and the one at 6000 asks the
            // system again.
            nextOnlineCheck = Clock.Milliseconds + OnlineCheckMilliseconds;
            return isOnline = NetworkInterface.GetIsNetworkAvailable();
        }
    }

    public static float BatteryLevel
    {
        get
        {
            // Level and status come from one platform call, but each property makes its own, so
            // the two may stem from different moments.
            EngineHost.Current.Platform.ReadBattery(out float level);
            return level;
        }
    }

    public static BatteryStatus BatteryStatus => EngineHost.Current.Platform.ReadBattery(out _);

    public static string Clipboard
    {
        get => EngineHost.Current.Platform.Clipboard;
        set => EngineHost.Current.Platform.Clipboard = value;
    }

    /// <summary>Takes the address of a page for which this device has no browser.</summary>
    public static Action<string>? UrlUnopened { get; set; }

    /// <summary>Opens a web page or a new mail. Addresses come from servers, so nothing else on this device may be started by them.</summary>
    public static void OpenUrl(string url)
    {
        // Null, empty and relative text fail to parse without an exception. A full file path can
        // parse, but its scheme isn't in the list, so it ends in the warning too.
        if (Uri.TryCreate(url, UriKind.Absolute, out Uri? address) && webSchemes.Contains(address.Scheme))
        {
            if (!EngineHost.Current.Platform.OpenUrl(address.AbsoluteUri))
                UrlUnopened?.Invoke(address.AbsoluteUri);
        }
        else
            EngineLog.Write(LogKind.Warning, $"'{url}' is no web address and isn't opened.");
    }

    static string ReadModel()
    {
        string? model = null;
        if (OperatingSystem.IsLinux())
            model = ReadFile("/sys/devices/virtual/dmi/id/product_name");
        else if (OperatingSystem.IsWindows())
            model = Registry.GetValue(@"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\BIOS", "SystemProductName", null) as string;
        return string.IsNullOrWhiteSpace(model) ? RuntimeInformation.OSDescription : model.Trim();
    }

    static string ReadProcessor()
    {
        string? name = null;
        // Only the first matching line counts. It is cut at its first colon, so later colons stay
        // in the name; without such a line the architecture is given below.
        if (OperatingSystem.IsLinux())
            name = ReadFile("/proc/cpuinfo")?.Split('\n').FirstOrDefault(line => line.StartsWith("model name"))?.Split(':', 2)[^1];
        else if (OperatingSystem.IsWindows())
            name = Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER");
        return string.IsNullOrWhiteSpace(name) ? RuntimeInformation.ProcessArchitecture.ToString() : name.Trim();
    }

    static string? ReadFile(string path)
    {
        try
        {
            return File.ReadAllText(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Null lets the callers fall back. An exception would leave a static initialiser and
            // make the whole class unusable.
            return null;
        }
    }
}
