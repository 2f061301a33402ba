namespace com.stonecrow.vyr.messages;

public partial class LoginToBattleAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_VALID_SESSION_ID = 1;
    public const sbyte STATUS_NOT_POSSIBLE_POSITION = 2;
    public const sbyte STATUS_NOT_VALID_BATTLE_ID = 3;
    public const sbyte STATUS_BATTLE_IDLE_TOO_LONG = 4;
    public const sbyte STATUS_SNAPSHOT_COULD_NOT_BE_DONE = 5;
    public const sbyte STATUS_BATTLE_IS_FINISHED = 6;
    public const sbyte STATUS_BATTLE_EXCEPTION = 7;

    public override int Type => MessageTypes.LOGIN_TO_BATTLE_ANSWER;
    public override int RequestType => MessageTypes.LOGIN_TO_BATTLE_REQUEST;

    [Text(TextKind.Hidden)] public PlayerIdentifier[] LoggedIn { get; set; }
    public int SideId { get; set; }
    public int Gold { get; set; }
    public int Credits { get; set; }
    [Secret] public string SessionId { get; set; }
}
