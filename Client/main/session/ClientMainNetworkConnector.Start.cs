/*
 * Takes a cold start from an open session to the unlock of the screen, as a chain of connector
 * states. CSMainEnsureCacheStuffing loads bundles if they are needed, then gives way to
 * CSMainReadyToAct. That one pushes a child state which sends the request and reports back through
 * two callbacks, and on success CSMainUnlockScreen follows. Failures lead to CSMainRelogin,
 * directly or after a window that explains them.
 */
namespace com.stonecrow.vyr.scenes.main;

using static ConnectorStateErrors;

// From the logon to the wait for the unlock.
public sealed partial class ClientMainNetworkConnector
{
    /// <summary>Fetches the bundles that matches need shortly before the player can play one. A failure of that stops nothing.</summary>
    private sealed class CSMainEnsureCacheStuffing : CSMainState
    {
        /// <summary>
        /// Set by a missing profile or by a network event, and read when loading ends: a connection
        /// lost halfway does not interrupt the load, it turns Finish towards the relogin.
        /// </summary>
        private bool m_isNeedRelogin;

        public override void OnStart()
        {
            ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.EnsureCacheStuffing);
            Push(new CSPingWaiter());
            m_isNeedRelogin = ClientContext.ActiveProfile == null;
            // The callback ignores the result of the load, so a failed one goes on like a
            // successful one. With nothing to load, Finish runs inside OnStart.
            if (!m_isNeedRelogin && GUIMainStrategicMapWindow.IsNeedEnsureCacheStuffing)
                Screen.AssetBundlesCacheManager.EnsureCacheStuffingWithMsgWindow(EnsureCacheStuffingOptions.SilentLoadAttempt, _ => Finish());
            else
                Finish();
        }

        public override void Update() => Network.ProcessingOneReceivedMessage();

        public override void OnNetworkEvent(NetworkEventType eventType) => m_isNeedRelogin = true;

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            // Once a relogin is due, the server is no longer told of pauses and resumes.
            if (!m_isNeedRelogin)
                TellServer(appEvent);
        }

        private void Finish()
        {
            if (!m_isNeedRelogin)
            {
                GoOnWith(new CSMainReadyToAct());
                return;
            }
            SCDebug.Warning(nameof(CSMainEnsureCacheStuffing) + ".ToFailed");
            Relogin(this, LogoutReason.None);
        }
    }

    /// <summary>Tells the server that the screen stands. A lost request or answer is given one restore of the session.</summary>
    private sealed class CSMainReadyToAct : CSMainState
    {
        public override void OnStart()
        {
            ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.ReadyToAct);
            ShowWaitingWindow(GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Network);
            Push(new CSMainSendRequestAndWaitReadyToActAnswer(ToCompleted, OnFirstAttemptFailed));
        }

        /// <summary>
        /// Events that reach this state go to ToFailed and not to OnFirstAttemptFailed, so they
        /// start no restore.
        /// </summary>
        public override void OnNetworkEvent(NetworkEventType eventType) => HandleNetworkEvent(eventType, ToFailed);

        /// <summary>
        /// Null means that a restore cannot help. ToFailed also uses the result to tell the errors
        /// it knows from unexpected ones, so a new arm here changes both.
        /// </summary>
        private static SessionRestoreReason? GetRestoreReason(ConnectorStateErrors error) => error switch
        {
            ConnectionBroken or InternetRestored => SessionRestoreReason.ConnectionBroken,
            RequestHasNotBeenSent => SessionRestoreReason.MessageHasNotBeenSentTooLong,
            ExpectedServerMessageWasNotReceived => SessionRestoreReason.MessageWasNotReceivedTooLong,
            _ => null,
        };

        private void OnFirstAttemptFailed(ConnectorStateErrors error)
        {
            if (GetRestoreReason(error) is { } reason)
                NetworkConnector.ToSessionRestore(reason, () => Push(new CSMainWaitReadyToActAnswer(ToCompleted, ToFailed)));
            else
                ToFailed(error);
        }

        private void ToCompleted()
        {
            ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.Completed);
            GoOnWith(new CSMainUnlockScreen(isAfterBattle: false));
        }

        private void ToFailed(ConnectorStateErrors error)
        {
            // Any error besides the four restorable ones, Failed and SerializationError is logged
            // and becomes Failed, which ends below as AuthFailed with the general error text.
            if (error is not (Failed or SerializationError) && GetRestoreReason(error) == null)
                error = Illegal(error);
            ClientMainNetworkConnector.LogFailure($"Failed ready to act (error={error})", error is InternetRestored or SerializationError);
            // Closed here because this state lives on under the explaining window, and OnEnd would
            // come too late.
            CloseWaitingWindow();
            var reason = error switch
            {
                SerializationError => LogoutReason.Exception,
                ConnectionBroken or InternetRestored => LogoutReason.None,
                _ => LogoutReason.AuthFailed,
            };
            if (error is ConnectionBroken or InternetRestored or RequestHasNotBeenSent)
                ExplainAndRelogin(this, ConnectionLostText, Explain(error), GUIDialogWindowType.Warning, reason);
            else if (error == ExpectedServerMessageWasNotReceived)
                ExplainAndRelogin(this, NoAnswerText, ExplainMissing<ReadyToActAnswer>(), GUIDialogWindowType.Warning, reason);
            else
                ExplainAndRelogin(this, ErrorText, Explain(error), GUIDialogWindowType.Error, reason);
        }
    }

    private class CSMainWaitReadyToActAnswer(Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractMessageWaiterEventer<ReadyToActAnswer>(onCompleted, onFailed)
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            // Resume starts the wait afresh before the server hears of it.
            if (appEvent == ApplicationEvent.Resume)
                ToRestartWaiting();
            TellServer(appEvent);
        }

        /// <summary>
        /// The arrival of the answer is the success; nothing in it is read.
        /// </summary>
        protected override ConnectorStateErrors DoMessageReceived(ReadyToActAnswer answer) => Success;
    }

    private sealed class CSMainSendRequestAndWaitReadyToActAnswer(Action onCompleted, RequestFailedDelegate onFailed)
        : CSMainWaitReadyToActAnswer(onCompleted, onFailed)
    {
        protected override void SendRequest() => SendRequestMessageAsync(new ReadyToActRequest(), 0);
    }
}
