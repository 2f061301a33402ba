using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class RegistrationRequest : Message
{
    public override int Type => MessageTypes.REGISTRATION_REQUEST;

    public string Version { get; set; }
    public int BuildNumber { get; set; }
    public int ProtocolVersion { get; set; }
    public string DeviceUniqueIdentifier { get; set; }
    public int Language { get; set; }
    public string CountryCode { get; set; }
    public int FractionId { get; set; }
    public string DeviceModel { get; set; }
    public string Platform { get; set; }
    public SocialProfileExt SocialProfile { get; set; }
    public string GameSessionId { get; set; }
    public string InstallMode { get; set; }
    public int SocketAddressFamily { get; set; }
    [Text(TextKind.Bare)] public string AppmetricaDuid { get; set; }
    [Text(TextKind.Hidden)] public int ZoneId { get; set; }
}
