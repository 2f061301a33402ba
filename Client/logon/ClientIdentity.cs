using System.Runtime.InteropServices;

namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>What the client says of itself to every server.</summary>
internal static class ClientIdentity
{
    public const string Version = "1.0.1";
    public const int BuildNumber = 5;
    public const string InstallMode = "Unknown";

    public static ClientInfo Describe(NetworkInfo? socket) => new()
    {
        GraphicsDeviceName = DeviceInfo.GraphicsName,
        DeviceName = DeviceInfo.Model,
        OperatingSystem = RuntimeInformation.OSDescription,
        ProcessorCount = Environment.ProcessorCount,
        ProcessorType = DeviceInfo.Processor,
        SystemLanguage = ((SystemLanguage)ClientConfiguration.Instance.Language).ToString(),
        ScreenWidth = Display.Width,
        ScreenHeight = Display.Height,
        ScreenDpi = Display.Dpi,
        EmberVersion = typeof(EngineHost).Assembly.GetName().Version!.ToString(),
        ApplicationInstallMode = InstallMode,
        SystemMemorySize = DeviceInfo.MemoryMb,
        GraphicsMemorySize = DeviceInfo.GraphicsMemoryMb,
        UtcOffset = Utils.GetCurrentTimeZoneToUtcOffset() / Utils.MinutesPerHour,
        SocketLocalIp = socket?.LocalEndPoint?.Address.ToString() ?? "",
        SocketLocalPort = socket?.LocalEndPoint?.Port ?? 0,
        SocketRemoteIp = socket?.RemoteEndPoint?.Address.ToString() ?? "",
        SocketRemotePort = socket?.RemoteEndPoint?.Port ?? 0,
        SocketAddressFamily = socket?.AddressFamily ?? 0,
        AdvertisingIdentifier = SCSystemInfo.IsAdvertisingInfoReady ? SCSystemInfo.AdvertisingIdentifier : "",
        SocialUserName = ClientContext.SocialProfile?.UserDisplayName,
        PushToken = "",
        AppmetricaDuid = "",
    };
}
