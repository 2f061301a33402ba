namespace com.stonecrow.vyr.messages;

public partial class BattleSessionRestoreAnswer : ConfirmationMessage
{
    public const sbyte STATUS_CLIENT_SESSION_WAS_NOT_FOUND = 1;
    public const sbyte STATUS_BATTLE_SESSION_WAS_NOT_FOUND = 2;
    public const sbyte STATUS_BATTLE_NOT_STARTED = 3;
    public const sbyte STATUS_BATTLE_IDLE = 4;
    public const sbyte STATUS_BATTLE_TOO_LONG = 5;
    public const sbyte STATUS_BATTLE_EXCEPTION = 6;
    public const sbyte STATUS_CLIENT_RELOGINED = 7;
    public const sbyte STATUS_BATTLE_FINISHED = 8;
    public const sbyte STATUS_PROTOCOL_ERROR = 9;

    public override int Type => MessageTypes.BATTLE_SESSION_RESTORE_ANSWER;
    public override int RequestType => MessageTypes.BATTLE_SESSION_RESTORE_REQUEST;
}
