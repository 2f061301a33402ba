namespace Engine;

public enum BatteryStatus { Unknown, Charging, Discharging, NotCharging, Full }

public static class DeviceInfo
{
    public static string Model => throw new NotImplementedException();
    public static string Id => throw new NotImplementedException();
    public static string Processor => throw new NotImplementedException();
    public static string GraphicsName => throw new NotImplementedException();
    public static int MemoryMb => throw new NotImplementedException();
    public static int GraphicsMemoryMb => throw new NotImplementedException();
    public static bool IsOnline => throw new NotImplementedException();
    public static float BatteryLevel => throw new NotImplementedException();
    public static BatteryStatus BatteryStatus => throw new NotImplementedException();

    public static string Clipboard
    {
        get => EngineHost.Current.Platform.Clipboard;
        set => EngineHost.Current.Platform.Clipboard = value;
    }

    public static void OpenUrl(string url) => throw new NotImplementedException();
}
