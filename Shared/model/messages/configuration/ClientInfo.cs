/*
 * Describes the device, screen, socket endpoints and user identifiers of a client. The WireOrder
 * attribute fixes the order of the fields on the wire, apart from the order of declaration, so the
 * properties below can be grouped by topic. DeviceQualityConfiguration names this message's type
 * as its RequestType. ClientSequenceNumber and ServerSequenceNumber have places in the order too,
 * among the fields declared here.
 */
namespace com.stonecrow.vyr.messages;

[WireOrder(
    nameof(AdvertisingIdentifier),
    nameof(ApplicationInstallMode),
    nameof(AppmetricaDuid),
    nameof(ClientSequenceNumber),
    nameof(DeviceName),
    nameof(GraphicsDeviceName),
    nameof(GraphicsMemorySize),
    nameof(OperatingSystem),
    nameof(ProcessorCount),
    nameof(ProcessorType),
    nameof(PushToken),
    nameof(ScreenDpi),
    nameof(ScreenHeight),
    nameof(ScreenWidth),
    nameof(ServerSequenceNumber),
    nameof(SocialUserName),
    nameof(SocketAddressFamily),
    nameof(SocketLocalIp),
    nameof(SocketLocalPort),
    nameof(SocketRemoteIp),
    nameof(SocketRemotePort),
    nameof(SystemLanguage),
    nameof(SystemMemorySize),
    nameof(EmberVersion),
    nameof(UtcOffset))]
public partial class ClientInfo : Message
{
    public override int Type => MessageTypes.CLIENT_INFO;

    /// <summary>
    /// Declared first, yet sixth on the wire; a property added here also needs a place in the list
    /// above, agreed with the peer.
    /// </summary>
    public string GraphicsDeviceName { get; set; }
    public string DeviceName { get; set; }
    public string OperatingSystem { get; set; }
    public int ProcessorCount { get; set; }
    public string ProcessorType { get; set; }
    public string SystemLanguage { get; set; }
    public int ScreenWidth { get; set; }
    public int ScreenHeight { get; set; }
    public double ScreenDpi { get; set; }
    public string EmberVersion { get; set; }
    public string ApplicationInstallMode { get; set; }
    public int SystemMemorySize { get; set; }
    public int GraphicsMemorySize { get; set; }
    public int UtcOffset { get; set; }
    public string SocketLocalIp { get; set; }
    public int SocketLocalPort { get; set; }
    public string SocketRemoteIp { get; set; }
    public int SocketRemotePort { get; set; }
    public int SocketAddressFamily { get; set; }
    public string AdvertisingIdentifier { get; set; }
    public string SocialUserName { get; set; }
    /// <summary>
    /// Marked Secret, a mark the other fields here do not have.
    /// </summary>
    [Secret] public string PushToken { get; set; }
    public string AppmetricaDuid { get; set; }
}
