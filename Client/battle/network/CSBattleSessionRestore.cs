/*
 * Restores the battle session by sending the server the ids kept in ClientBattleContext and
 * judging its answer. The nested receiver sends the request and turns a refusal's status into an
 * error. ReloginWindowShowImpl then decides what the player meets: an offer to retry, a message,
 * or a silent exit. Every way out except a retry goes through ToRelogin to CSBattleFinish, and its
 * flag tells whether the data for resuming this battle is deleted.
 */
using static com.stonecrow.vyr.messages.BattleSessionRestoreAnswer;
using Errors = com.stonecrow.common.network.ConnectorStateErrors;

namespace com.stonecrow.vyr.scenes.battle.network;

/// <summary>Takes the battle's session up again after a cut.</summary>
public sealed class CSBattleSessionRestore(SessionRestoreReason reason, Action? onCompleted)
    : CSAbstractSessionRestore<BattleSessionRestoreRequest, BattleSessionRestoreAnswer>(reason, onCompleted)
{
    protected override NetworkAddress ServerAddress => ClientBattleContext.ServerAddress!;

    protected override bool IsNeedCryptographyInitialization => false;

    protected override int GetSessionRestoreAttemptCount() => ClientConfiguration.BattleSessionRestoreAttemptCount;

    protected override string GetFailedErrorDescription() => "Failed to restore a session on the battle server";

    /// <summary>In a mission it is normal that nothing follows a restore.</summary>
    protected override bool CheckEmptySessionRestore()
    {
        // While a mission runs by itself, the silence after a restore proves nothing, so the
        // pending check is cancelled and the restore accepted. Left to the base check, a healthy
        // mission could be taken for an empty restore. Outside that case, including a mission that
        // now waits for the server, the base check applies.
        if (!ClientBattleNetworkConnector.IsServerPveNormalExecuting)
            return base.CheckEmptySessionRestore();
        CancelCheckingEmptySessionRestore();
        return true;
    }

    /// <summary>
    /// These four refusals are ordinary ends of a battle rather than faults, so they join those
    /// that the base class already counts as warnings. The same four have cases of their own in
    /// ReloginWindowShowImpl.
    /// </summary>
    protected override bool ConnectorStateErrorIsWarning(Errors error) => base.ConnectorStateErrorIsWarning(error)
        || error is Errors.DeniedByClientRelogined or Errors.DeniedByBattleIdleTooLong or Errors.DeniedByBattleTooLong or Errors.DeniedByBattleFinished;

    protected override CSAbstractSessionRestoreAnswerReceiver CreateSessionRestoreAnswerReceiver(Action onReceived, RequestFailedDelegate onFailed) =>
        new CSBattleSessionRestoreAnswerReceiver(Reason, onReceived, onFailed);

    protected override IGUIManagedWindowHandle? WaitingWindowShowImpl() => NetworkConnector.WaitingWindow.Show(
        Texts.Get(LogicManager.WaitingForServerText), Texts.Get(BattleErrorTexts.StayInGame),
        GUIWaitingWindowOptions.DeferredWaiting, GUIManagedWindowDepth.Network, LogicManager.ShowWaitingWindowForSessionRestoreTimeout);

    /// <summary>
    /// Returns the handle of the shown window, or null when the player leaves without one. The
    /// debug info reaches the retry offer and the default message, while the refusals with a text
    /// of their own go without it.
    /// </summary>
    protected override IGUIManagedWindowHandle? ReloginWindowShowImpl(Errors error, string specifyingError)
    {
        var info = specifyingError == ""
            ? ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error)
            : ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, specifyingError);
        switch (error)
        {
            // These errors come from the connection or a missing or bad answer, not from a refusal
            // of the battle, so another attempt may succeed.
            case Errors.SocketError or Errors.BadServerAnswer or Errors.CryptographyInitializationFailed or Errors.EmptySessionRestoreAttemptCountExceeded:
            case Errors.ConnectionBroken or Errors.ConnectionNotEstablished or Errors.RequestHasNotBeenSent or Errors.ExpectedServerMessageWasNotReceived:
                return OfferRetry(info);
            case Errors.SerializationError or Errors.DeniedByBattleNotStarted:
                // The battle is not known to be over here, so the resumption data is kept when the
                // player leaves.
                return Inform(BattleErrorTexts.Broken, null, isOver: false);
            case Errors.DeniedByClientRelogined:
                return Inform(BattleErrorTexts.OtherDevice);
            case Errors.DeniedByBattleIdleTooLong:
                return Inform(BattleErrorTexts.IdleTooLong);
            case Errors.DeniedByBattleTooLong:
                return Inform(BattleErrorTexts.TooLong);
            case Errors.DeniedByBattleFinished:
                // The battle has ended on the server and there is nothing to decide, so the state
                // is replaced at once without a window.
                ToRelogin(needDeleteResumptionBattleInfo: true);
                return null;
            default:
                // Takes the refusals without a case above, such as a session that was not found, a
                // server exception or a protocol error. The battle counts as over, so its
                // resumption data goes.
                return Inform(BattleErrorTexts.ServerFault, info);
        }
    }

    /// <summary>
    /// The player's answer is ignored: closing the message leads to ToRelogin in any case. The
    /// value of isOver becomes the order to delete the resumption data.
    /// </summary>
    private IGUIManagedWindowHandle? Inform(int textId, ExplanatoryDebugInfo? info = null, bool isOver = true) =>
        NetworkConnector.DialogWindow.ShowNetworkMessage(DebugUtils.FormatDebugInfo(textId, info), _ => ToRelogin(isOver));

    private IGUIManagedWindowHandle? OfferRetry(ExplanatoryDebugInfo info) => NetworkConnector.DialogWindow.Show(
        DebugUtils.FormatDebugInfo(BattleErrorTexts.Retry, info), GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.Network, null,
        FeedbackNotificatorHelper.VibroError, answer =>
        {
            // Whatever is not Ok counts as giving up. The resumption data survives, since a failed
            // connection does not mean that the battle has ended.
            if (answer.Result == GUIDialogWindowResult.Ok)
                ToRetry();
            else
                ToRelogin(needDeleteResumptionBattleInfo: false);
        });

    /// <summary>
    /// Replaces this state instead of adding another, so the restore is not running any longer when
    /// the finish begins.
    /// </summary>
    private void ToRelogin(bool needDeleteResumptionBattleInfo) =>
        NetworkConnector.ConnectorStateNext(this, new CSBattleFinish(MainStartMode.FromFailedBattle, LogoutReason.None, needDeleteResumptionBattleInfo));

    private sealed class CSBattleSessionRestoreAnswerReceiver(SessionRestoreReason reason, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractSessionRestoreAnswerReceiver(reason, onCompleted, onFailed)
    {
        protected override int GetResponseTimeout() => ClientConfiguration.BattleSessionRestoreResponseTimeout;

        /// <summary>
        /// The request names the client's session, the battle's session and the game session, so
        /// ClientBattleContext must still hold the ids of the battle that was cut off.
        /// </summary>
        protected override void SendRequest() => SendRequestMessageAsync(new BattleSessionRestoreRequest
        {
            Reason = (int)Reason, SessionId = ClientBattleContext.SessionId, BattleSessionId = ClientBattleContext.BattleSessionId,
            GameSessionId = SCSystemInfo.GameSessionId,
        }, 0);

        protected override Errors SessionRestoreAnswerDenied(BattleSessionRestoreAnswer answer)
        {
            SCDebug.Warning($"The server has not confirmed battle session restore (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
            // A status without a line of its own becomes Denied and so ends in the default
            // message. For example, STATUS_BATTLE_IDLE becomes DeniedByBattleIdleTooLong, which is
            // logged as a warning and shown with the IdleTooLong text, whereas
            // STATUS_PROTOCOL_ERROR reaches the general server fault.
            return answer.Status switch
            {
                STATUS_CLIENT_SESSION_WAS_NOT_FOUND => Errors.DeniedBySessionWasNotFound,
                STATUS_BATTLE_SESSION_WAS_NOT_FOUND => Errors.DeniedByBattleSessionWasNotFound,
                STATUS_BATTLE_NOT_STARTED => Errors.DeniedByBattleNotStarted,
                STATUS_BATTLE_IDLE => Errors.DeniedByBattleIdleTooLong,
                STATUS_BATTLE_TOO_LONG => Errors.DeniedByBattleTooLong,
                STATUS_BATTLE_EXCEPTION => Errors.DeniedByExceptionOnServer,
                STATUS_CLIENT_RELOGINED => Errors.DeniedByClientRelogined,
                STATUS_BATTLE_FINISHED => Errors.DeniedByBattleFinished,
                STATUS_PROTOCOL_ERROR => Errors.DeniedByProtocolError,
                _ => Errors.Denied,
            };
        }
    }
}
