using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class LoginRequest : Message
{
    public override int Type => MessageTypes.LOGIN_REQUEST;

    public string Version { get; set; }
    public int BuildNumber { get; set; }
    public int ProtocolVersion { get; set; }
    public string DeviceUniqueIdentifier { get; set; }
    public int SerializationVersion { get; set; }
    public int LogicVersion { get; set; }
    [Secret] public string Token { get; set; }
    public string Platform { get; set; }
    public SocialProfile SocialProfile { get; set; }
    public string GameSessionId { get; set; }
    public string DeviceModel { get; set; }
    public string OldDeviceIdentifier { get; set; }
    public string CountryCode { get; set; }
    public int SocketAddressFamily { get; set; }
    public int AbMissionsGroup { get; set; }
    public int ZoneId { get; set; }
    public string PrivilegeOpenId { get; set; }
    public int Privilege { get; set; }
}
