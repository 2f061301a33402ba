namespace com.stonecrow.vyr.messages;

public partial class LoginAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NEXT_PIN_REQUEST = -1;
    public const sbyte STATUS_NOT_ACTIVATED = 1;
    public const sbyte STATUS_NOT_VALID_LOGIN = 2;
    public const sbyte STATUS_CLIENT_SERIALIZATION_VERSION_TOO_NEW = 3;
    public const sbyte STATUS_CLIENT_SERIALIZATION_VERSION_TOO_OLD = 4;
    public const sbyte STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD = 5;
    public const sbyte STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW = 6;
    public const sbyte STATUS_INAPPROPRIATE_SOCIAL_PROFILE = 7;
    public const sbyte STATUS_CLIENT_VERSION_BANNED = 8;
    public const sbyte STATUS_EXCEPTION = 9;
    public const sbyte STATUS_SERVER_PREVENTION_MODE = 10;
    public const sbyte STATUS_INAPPROPRIATE_SOCIAL_AUTH_CODE = 11;
    public const sbyte STATUS_OSTREL_BAN_ACCOUNT = 12;
    public const sbyte STATUS_MAX_ONLINE = 100;

    public override int Type => MessageTypes.LOGIN_ANSWER;
    public override int RequestType => MessageTypes.LOGIN_REQUEST;

    [Secret] public string SessionId { get; set; }
    public List<int> Zipped { get; set; }
    public OrderedDictionary<string, int> AnalyticsDataInt { get; set; }
    public long BanTime { get; set; }
    [Text(TextKind.Bare)] public string BanReason { get; set; }
}
