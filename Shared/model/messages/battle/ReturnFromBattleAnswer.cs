namespace com.stonecrow.vyr.messages;

public partial class ReturnFromBattleAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NO_VALID_BATTLE_SESSION = 1;
    public const sbyte STATUS_NO_VALID_CLIENT_SESSION = 2;
    public const sbyte STATUS_BATTLE_IS_RUNNING = 3;
    public const sbyte STATUS_CLIENT_SESSION_EXPIRED = 4;
    public const sbyte STATUS_EXCEPTION_IN_A_BATTLE = -1;
    public const sbyte STATUS_HUNG_ON_BATTLE = -2;
    public const sbyte STATUS_TOO_LONG_BATTLE = -3;
    public const sbyte STATUS_PVP_SIDE_LOSS = -4;

    public ReturnFromBattleAnswer()
    {
    }

    public ReturnFromBattleAnswer(sbyte status)
    {
        Status = status;
    }

    public override int Type => MessageTypes.RETURN_FROM_BATTLE_ANSWER;
    public override int RequestType => MessageTypes.RETURN_FROM_BATTLE_REQUEST;

    public static ReturnFromBattleAnswer successfully() => new() { Status = STATUS_CONFIRMED };

    public static ReturnFromBattleAnswer noValidBattleSession() => new() { Status = STATUS_NO_VALID_BATTLE_SESSION };

    public static ReturnFromBattleAnswer noValidClientSession() => new() { Status = STATUS_NO_VALID_CLIENT_SESSION };

    public static ReturnFromBattleAnswer battleIsRunning() => new() { Status = STATUS_BATTLE_IS_RUNNING };

    public static ReturnFromBattleAnswer clientSessionExpired() => new() { Status = STATUS_CLIENT_SESSION_EXPIRED };
}
