namespace com.stonecrow.vyr.messages;

public partial class RegistrationAnswer : ConfirmationMessage
{
    public const sbyte STATUS_CONFIRMED_RESTORED_ACCOUNT = -1;
    public const sbyte STATUS_IS_LOGGED_IN_ALREADY = 1;
    public const sbyte STATUS_NOT_UNIQUE_ID = 2;
    public const sbyte STATUS_PROFILE_COULD_NOT_BE_SAVE = 3;
    public const sbyte STATUS_EXCEPTION = 4;
    public const sbyte STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD = 5;
    public const sbyte STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW = 6;
    public const sbyte STATUS_CLIENT_VERSION_BANNED = 7;
    public const sbyte STATUS_SERVER_PREVENTION_MODE = 10;
    public const sbyte STATUS_SERVER_MAX_REG = 100;
    public const sbyte STATUS_SERVER_WHITE_LIST = 101;

    public override int Type => MessageTypes.REGISTRATION_ANSWER;
    public override int RequestType => MessageTypes.REGISTRATION_REQUEST;

    [Secret] public string Token { get; set; }
}
