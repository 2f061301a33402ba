/*
 * Restores a main session whose connection was lost, and switches the account to another profile.
 * CSMainSessionRestore gives the shared restore base its address, attempt count, texts and
 * windows; its nested receiver sends the request and turns a refusal's status into an error, and
 * that error decides whether the player sees a dialog or is logged on again at once.
 * CSMainChangeProfile sends the choice, stores the new profile's data on success and reloads. If
 * the connection breaks meanwhile, it uses the session restore and then waits again.
 */
namespace com.stonecrow.vyr.scenes.main;

using static ConnectorStateErrors;

// States that are laid over the running one.
public sealed partial class ClientMainNetworkConnector
{
    private sealed class CSMainSessionRestore(SessionRestoreReason reason, Action? onCompleted)
        : CSAbstractSessionRestore<SessionRestoreRequest, SessionRestoreAnswer>(reason, onCompleted)
    {
        private const int ReconnectingText = 1912, PleaseWaitText = 1985, RestoreFailedText = 1915, ServerRebootedText = 1942, SignedInElsewhereText = 1956;

        protected override NetworkAddress ServerAddress => ClientMainContext.ServerAddress;
        protected override bool IsNeedCryptographyInitialization => true;

        protected override int GetSessionRestoreAttemptCount() => ClientConfiguration.MainSessionRestoreAttemptCount;

        protected override string GetFailedErrorDescription() => "Failed to restore a session on the main server";

        /// <summary>
        /// Adds refusals that can occur in normal play, such as a logon from elsewhere, to those
        /// the base already treats as warnings. Others, such as DeniedByProtocolError, are left to
        /// the base.
        /// </summary>
        protected override bool ConnectorStateErrorIsWarning(ConnectorStateErrors error) =>
            IsExpired(error) || error is DeniedByClientRelogined or DeniedByServerWasRebooted or DeniedByRefusePvP || base.ConnectorStateErrorIsWarning(error);

        protected override CSAbstractSessionRestoreAnswerReceiver CreateSessionRestoreAnswerReceiver(Action onReceived, RequestFailedDelegate onFailed) =>
            new CSMainSessionRestoreAnswerReceiver(Reason, onReceived, onFailed);

        protected override IGUIManagedWindowHandle? WaitingWindowShowImpl() =>
            NetworkConnector.WaitingWindow.Show(
                Texts.Get(ReconnectingText), Texts.Get(PleaseWaitText), GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Network, 0);

        protected override IGUIManagedWindowHandle? ReloginWindowShowImpl(ConnectorStateErrors error, string specifyingError)
        {
            // An expired session is logged on again without asking, and null says that no window
            // was opened. After a resume the player gets the dialog first:
            // DeniedByMainPauseTooLong with ApplicationEventResume shows the "ReLogon" text, and
            // the logon starts when he answers.
            if (IsExpired(error) && Reason != SessionRestoreReason.ApplicationEventResume)
            {
                Relogin(this, LogoutReason.None);
                return null;
            }
            return NetworkConnector.DialogWindow.Show(
                Describe(error, specifyingError), GUIDialogWindowButtons.Ok, GUIManagedWindowDepth.Network, null, FeedbackNotificatorHelper.VibroError,
                _ => Relogin(this, LogoutReason.None));
        }

        /// <summary>
        /// The three refusals that stand for a server-side timeout. They come from the NETSESSION,
        /// PAUSE and GAMESESSION statuses mapped in SessionRestoreAnswerDenied.
        /// </summary>
        private static bool IsExpired(ConnectorStateErrors error) =>
            error is DeniedByMainNetSessionBrokenTooLong or DeniedByMainPauseTooLong or DeniedByMainGameSessionIdleTooLong;

        /// <summary>
        /// The arms are tried from the top, so the one with the lost message must stay above the
        /// last. ConnectionBroken with a message name is explained by that name; with a null or
        /// empty one it falls through to the last arm and is explained by the error alone.
        /// </summary>
        private static string Describe(ConnectorStateErrors error, string lostMessage) => error switch
        {
            _ when IsExpired(error) => LuaManager.Instance.GetI18n("ReLogon"),
            DeniedByClientRelogined => Texts.Get(SignedInElsewhereText),
            DeniedByServerWasRebooted => Texts.Get(ServerRebootedText),
            EmptySessionRestoreAttemptCountExceeded => DebugUtils.FormatDebugInfo(ConnectionLostText, Explain(error)),
            DeniedByRefusePvP or DeniedByClientMustBeInBattle => DebugUtils.FormatDebugInfo(ErrorText, Explain(error)),
            ConnectionBroken or ConnectionNotEstablished or RequestHasNotBeenSent or ExpectedServerMessageWasNotReceived
                when !string.IsNullOrEmpty(lostMessage) =>
                DebugUtils.FormatDebugInfo(RestoreFailedText, ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, lostMessage)),
            _ => DebugUtils.FormatDebugInfo(RestoreFailedText, Explain(error)),
        };

        private sealed class CSMainSessionRestoreAnswerReceiver(SessionRestoreReason reason, Action onCompleted, RequestFailedDelegate onFailed)
            : CSAbstractSessionRestoreAnswerReceiver(reason, onCompleted, onFailed)
        {
            /// <summary>
            /// The reason travels as a number, so the numeric values of SessionRestoreReason are
            /// part of the protocol and can't be reordered on the client alone.
            /// </summary>
            protected override void SendRequest() =>
                SendRequestMessageAsync(
                    new SessionRestoreRequest { Reason = (int)Reason, SessionId = SessionId, GameSessionId = SCSystemInfo.GameSessionId }, 0);

            protected override ConnectorStateErrors SessionRestoreAnswerDenied(SessionRestoreAnswer answer)
            {
                SCDebug.Warning($"The server has not confirmed main session restore (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
                // The error chosen here drives the rest: STATUS_PAUSE_TIMEOUT becomes
                // DeniedByMainPauseTooLong, which IsExpired recognises, while STATUS_SERVER_REBOOT
                // leads to a dialog with its own text. A status not listed becomes plain Denied.
                return answer.Status switch
                {
                    SessionRestoreAnswer.STATUS_SESSION_WAS_NOT_FOUND => DeniedBySessionWasNotFound,
                    SessionRestoreAnswer.STATUS_EXCEPTION => DeniedByExceptionOnServer,
                    SessionRestoreAnswer.STATUS_NETSESSION_TIMEOUT => DeniedByMainNetSessionBrokenTooLong,
                    SessionRestoreAnswer.STATUS_SERVER_REBOOT => DeniedByServerWasRebooted,
                    SessionRestoreAnswer.STATUS_PAUSE_TIMEOUT => DeniedByMainPauseTooLong,
                    SessionRestoreAnswer.STATUS_GAMESESSION_TIMEOUT => DeniedByMainGameSessionIdleTooLong,
                    SessionRestoreAnswer.STATUS_CLIENT_RELOGINED => DeniedByClientRelogined,
                    SessionRestoreAnswer.STATUS_GOTO_BATTLE => DeniedByClientMustBeInBattle,
                    SessionRestoreAnswer.STATUS_REFUSE_PVP => DeniedByRefusePvP,
                    SessionRestoreAnswer.STATUS_PROTOCOL_ERROR => DeniedByProtocolError,
                    _ => Denied,
                };
            }
        }
    }

    /// <summary>Chooses the account's other profile. However that ends, a new logon follows.</summary>
    private sealed class CSMainChangeProfile(PublicProfile profile) : CSAbstractMessageWaiter<ChooseProfileAnswer>
    {
        /// <summary>
        /// Null until OnStart has shown the window. It is kept because the window may have to be
        /// closed before the state ends.
        /// </summary>
        private IGUIManagedWindowHandle? m_waitingWindowHandle;

        public override void OnStart()
        {
            base.OnStart();
            m_waitingWindowHandle = NetworkConnector.WaitingWindow.Show(null, GUIWaitingWindowOptions.None, GUIManagedWindowDepth.SystemClose, 0);
        }

        /// <summary>
        /// Covers the endings that don't pass through ToFailed, such as success, where the window
        /// is still open.
        /// </summary>
        public override void OnEnd()
        {
            CloseWaitingWindow();
            base.OnEnd();
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent) => TellServer(appEvent);

        protected override void SendRequest() => SendRequestMessageAsync(new ChooseProfileRequest { ChosenProfile = profile }, 0);

        protected override ConnectorStateErrors DoMessageReceived(ChooseProfileAnswer answer)
        {
            if (answer.Confirm)
                return Success;
            SCDebug.Error($"The server has not confirmed change profile (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
            return Denied;
        }

        protected override void ToCompletedImpl()
        {
            // The new profile's fraction and rank are stored before the reload, so they are
            // already in place when the next logon begins.
            var keys = ClientConfiguration.Instance.PrefKeys;
            Utils.SaveUserLocalData(keys.FractionId, profile.Fraction.Id);
            Preferences.SetInt(keys.ProfileRank, profile.Rank.Id);
            Preferences.Save();
            NetworkConnector.ToReloading(LogoutReason.ChangeProfile);
        }

        protected override void ToFailed(ConnectorStateErrors error, ChooseProfileAnswer? answer)
        {
            LogFailure(error);
            // It would lie over whatever tells the player what happened.
            CloseWaitingWindow();
            // Only a broken connection gives the choice another chance: after the restore,
            // ToRestartWaiting resumes the wait. The other branches explain and log on again,
            // naming the request that was not sent, the answer that did not come, or just the
            // error, as for Denied.
            if (error is ConnectionBroken or InternetRestored)
                NetworkConnector.ToSessionRestore(SessionRestoreReason.ConnectionBroken, ToRestartWaiting);
            else if (error == RequestHasNotBeenSent)
                ExplainAndRelogin(this, ErrorText, ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, typeof(ChooseProfileRequest)),
                    GUIDialogWindowType.Error, LogoutReason.ConnectionTroubles);
            else if (error == ExpectedServerMessageWasNotReceived)
                ExplainAndRelogin(this, NoAnswerText, ExplainMissing<ChooseProfileAnswer>(), GUIDialogWindowType.Warning, LogoutReason.ConnectionTroubles);
            else
                ExplainAndRelogin(this, ErrorText, Explain(error), GUIDialogWindowType.Error, LogoutReason.Failed);
        }

        private void CloseWaitingWindow()
        {
            // The pattern fails for a null handle as well as for a closed window, so the call from
            // OnEnd does nothing if ToFailed has already closed it.
            if (m_waitingWindowHandle is { State: not GUIManagedWindowState.Closed })
                NetworkConnector.WaitingWindow.Close(m_waitingWindowHandle);
        }
    }
}
