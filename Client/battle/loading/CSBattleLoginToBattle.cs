/*
 * Holds the two exchanges with the server that turn a connection into a battle.
 * CSBattleLoginToBattle sends the ticket and passes side, gold and credits to its callback.
 * CSStartBattleNotificationReceiver is built with that result, so it can only come second; it
 * joins it with the battle the server sends and leaves both in ClientBattleContext, where
 * BattleStarter picks them up. In both, DoMessageReceived judges the answer by the
 * ConnectorStateErrors value it returns.
 */
namespace com.stonecrow.vyr.scenes.battleloading;

internal readonly record struct LoginToBattleInfo(int SideId, int ProfileGold, int ProfileCredits);

/// <summary>Shows the ticket and learns the side.</summary>
internal sealed class CSBattleLoginToBattle(Action<LoginToBattleInfo> onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractMessageWaiter<LoginToBattleAnswer>
{
    /// <summary>
    /// Carries the answer from DoMessageReceived, which can return only an error code, to
    /// ToCompletedImpl.
    /// </summary>
    private LoginToBattleInfo m_info;

    public override void OnApplicationEvent(ApplicationEvent appEvent) => HandleApplicationEvent(appEvent, error => ToFailed(error, null));

    protected override void SendRequest() => SendRequestMessageAsync(new LoginToBattleRequest
    {
        BattleId = ClientBattleContext.BattleId, BattleSession = ClientBattleContext.BattleSessionId,
        Identifier = ClientBattleContext.Identifier, GameSessionId = SCSystemInfo.GameSessionId,
    }, 0);

    protected override ConnectorStateErrors DoMessageReceived(LoginToBattleAnswer answer)
    {
        if (!answer.Confirm)
            return Refuse(answer);
        ClientBattleContext.SessionId = answer.SessionId;
        m_info = new(answer.SideId, answer.Gold, answer.Credits);
        // Side ids start at 1, so a confirmed login with side 0 still counts as a bad answer.
        if (answer.SideId >= 1)
            return ConnectorStateErrors.Success;
        SCDebug.Error("LoginToBattleAnswer::Invalid sideId");
        return ConnectorStateErrors.BadServerAnswer;
    }

    protected override void ToCompletedImpl()
    {
        onCompleted(m_info);
        ReportConnection("Authorization");
    }

    protected override void ToFailedImpl(ConnectorStateErrors error) => onFailed(error);

    /// <summary>
    /// Maps the status to an error that CSBattleLogon can explain to the player; an unknown status
    /// becomes Denied and is logged as an error, the known ones as warnings. None of them leads to
    /// another attempt.
    /// </summary>
    private static ConnectorStateErrors Refuse(LoginToBattleAnswer answer)
    {
        var error = answer.Status switch
        {
            LoginToBattleAnswer.STATUS_NOT_VALID_BATTLE_ID or LoginToBattleAnswer.STATUS_BATTLE_EXCEPTION => ConnectorStateErrors.DeniedByExceptionOnServer,
            LoginToBattleAnswer.STATUS_BATTLE_IDLE_TOO_LONG => ConnectorStateErrors.DeniedByBattleIdleTooLong,
            LoginToBattleAnswer.STATUS_BATTLE_IS_FINISHED => ConnectorStateErrors.DeniedByBattleFinished,
            _ => ConnectorStateErrors.Denied,
        };
        var message = $"The server has not confirmed login to the battle (status={DebugMessageHelper.ConfirmationStatusToString(answer)})";
        if (error == ConnectorStateErrors.Denied)
            SCDebug.Error(message);
        else
            SCDebug.Warning(message);
        return error;
    }
}

/// <summary>Waits for the battle: a fresh one, one to be repeated up to a tick, or a snapshot.</summary>
internal sealed class CSStartBattleNotificationReceiver(LoginToBattleInfo info, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractMessageWaiterEventer<StartBattleNotification>(onCompleted, onFailed)
{
    public override void OnApplicationEvent(ApplicationEvent appEvent) => HandleApplicationEvent(appEvent, error => ToFailed(error, null));

    /// <summary>
    /// PvE waits only for the server to create the battle, a match also for the other players to
    /// connect, so each has its own limit.
    /// </summary>
    protected override int GetResponseTimeout() =>
        ClientBattleContext.IsPvE ? ClientConfiguration.StartBattleNotificationPvETimeout : ClientConfiguration.StartBattleNotificationPvPTimeout;

    protected override ConnectorStateErrors DoMessageReceived(StartBattleNotification answer)
    {
        if (answer.Battle is not { } battle)
        {
            SCDebug.Critical("StartBattleNotification::Battle is null");
            return ConnectorStateErrors.BadServerAnswer;
        }
        // BattleStarter.TakeBattleInfo takes this object and clears the property.
        ClientBattleContext.BattleInfo = new()
        {
            Battle = battle, SideId = info.SideId, ProfileGold = info.ProfileGold,
            ProfileCredits = info.ProfileCredits, IsHalfControlled = answer.HalfControlled,
        };
        ClientBattleContext.IsResumptionFromSnapshot = battle.GlobalTick >= 1;
        // The battle's own tick goes before the one in the message. GlobalTick 1200 gives 1200, a
        // snapshot; GlobalTick 0 with Tick 300 gives 300, a fresh battle to be repeated up to
        // there; 0 and 0 give -1, nothing to catch up with.
        ClientBattleContext.ResumptionTick = battle.GlobalTick >= 1 ? battle.GlobalTick : answer.Tick >= 1 ? answer.Tick : -1;
        return ConnectorStateErrors.Success;
    }
}
