/*
 * Takes the player out of the main scene into a battle or a replay and brings him back, as states
 * of the main connector. On the way out CSMainGoToBattle raises the loading window and
 * disconnects, for a battle only after a pushed waiter has had the server's answer. On the way
 * back from a battle CSMainReturnFromBattle pushes first a connection attempt, then the return
 * request, and goes on with CSMainUnlockScreen. After a replay the old session is restored instead
 * and CSMainRun follows directly.
 */
namespace com.stonecrow.vyr.scenes.main;

using static ConnectorStateErrors;

// Into a battle and back. The main connection is closed in between.
public sealed partial class ClientMainNetworkConnector
{
    /// <summary>The scene changes once the loading window covers it and the server has let the player go.</summary>
    private sealed class CSMainGoToBattle(bool isReplay) : CSMainState
    {
        private enum LoadingWindowState { Wait, Showed, LoadScene }

        /// <summary>
        /// Moves only forward: OnShown takes it from Wait to Showed, and Update from Showed to
        /// LoadScene.
        /// </summary>
        private LoadingWindowState m_loadingWindowState;

        public override void OnStart()
        {
            AudioHelper.StopMusic();
            // A replay keeps the noted message, because CSMainReturnFromBattleReplay ends by
            // showing it again.
            if (!isReplay)
                UnansweredNotification.Forget();
            NetworkConnector.CreateLoadingWindow(OnLoadingWindowCreated);
        }

        public override void Update()
        {
            if (m_loadingWindowState != LoadingWindowState.Showed)
                return;
            // Set before the calls below, so that a further Update returns at the check above and
            // the scene is not loaded twice.
            m_loadingWindowState = LoadingWindowState.LoadScene;
            ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.SwitchToBattleLoadingScene);
            GUILoadingWindowHelper.PreCreateWindow(() => ApplicationUtils.LoadScene(VyrScene.BattleLoading));
        }

        /// <summary>
        /// Deliberately empty: this state does not react to application events itself. The waiter
        /// pushed for a battle passes them to TellServer.
        /// </summary>
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
        }

        private void OnLoadingWindowCreated(GUILoadingWindow window)
        {
            // Without a window there is no showing to wait for, so OnShown is called directly;
            // otherwise the state would stay at Wait and the scene would never load.
            if (window != null)
                window.ShowBattleStart(true, ShowTipStyle.ShowNew, ClientBattleContext.ProgressCalculator, ClientBattleContext.Description, OnShown);
            else
                OnShown();
            // A replay needs no answer from the server and disconnects at once. A battle
            // disconnects only when the waiter succeeds; if it fails, ToFailed leads to a new
            // logon.
            if (isReplay)
            {
                Disconnect();
                return;
            }
            ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.ReadyGoToBattle);
            Push(new CSMainReadyToBattleWaiter(Disconnect, ToFailed));
        }

        private void OnShown()
        {
            if (m_loadingWindowState == LoadingWindowState.Wait)
                m_loadingWindowState = LoadingWindowState.Showed;
        }

        private void Disconnect() => NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);

        private void ToFailed(ConnectorStateErrors error)
        {
            SCDebug.Error("CSMainGoToBattle.ToFailed", new ClientEventPairList { { CEParamNameS.Error, error } });
            // Chooses the logout reason: a missing answer (ExpectedServerMessageWasNotReceived)
            // gives ConnectionTroubles, while Denied gives Failed.
            var isLost = error is ConnectionBroken or InternetRestored or RequestHasNotBeenSent or ExpectedServerMessageWasNotReceived;
            Relogin(this, isLost ? LogoutReason.ConnectionTroubles : LogoutReason.Failed);
        }
    }

    private sealed class CSMainReadyToBattleWaiter(Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractReliableMessageWaiter<ReadyToBattleAnswer>(onCompleted, onFailed)
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent) => TellServer(appEvent);

        protected override int GetResponseTimeout() => ClientConfiguration.ResponseTimeoutShort;

        protected override void SendRequest()
        {
            SendRequestMessageAsync(new ReadyToBattleRequest(), 0);
            MainTracking.GoToBattle("3", "1");
        }

        /// <summary>
        /// The answer's content is not looked at; its arrival is the permission. Failures therefore
        /// come only from what the base class detects, such as a missing answer.
        /// </summary>
        protected override ConnectorStateErrors DoMessageReceived(ReadyToBattleAnswer answer)
        {
            MainTracking.GoToBattle("3", "2");
            return Success;
        }
    }

    /// <summary>Connects anew and asks the server to take the player back. Whatever fails leads to a new logon.</summary>
    private sealed class CSMainReturnFromBattle : CSMainState
    {
        private enum States { ConnectionSend, ReturnFromBattleSend }

        /// <summary>
        /// Starts at ConnectionSend and changes only in the callback of a successful connection;
        /// there is no way back, since a failure ends in a new logon.
        /// </summary>
        private States m_state;

        public override string StateToString() => m_state.ToString();

        public override void OnStart()
        {
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleLoadingStatus.ReturnFromBattle);
            ShowWaitingWindow(GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Network);
        }

        /// <summary>
        /// Chooses the next step from m_state. It pushes on each call, so it relies on not being
        /// called while the pushed state is still at work.
        /// </summary>
        public override void Update() => Push(m_state == States.ConnectionSend
            ? new CSEstablishConnection(
                ClientMainContext.ServerAddress, true, true, ClientConfiguration.ConnectToPrivateServerAfterReturnFromBattleAttemptCount,
                () => m_state = States.ReturnFromBattleSend, OnConnectionFailed)
            : new CSMainReturnFromBattleWaiter(ToCompleted, ToFailed));

        public override void OnNetworkEvent(NetworkEventType eventType)
        {
            // While the connection is being made, it looks after itself.
            if (eventType != NetworkEventType.ConnectionError || m_state == States.ReturnFromBattleSend)
                HandleNetworkEvent(eventType, ToFailed);
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            // Quit is left out, so that closing the application does not count as a failed return.
            if (appEvent != ApplicationEvent.Quit)
                HandleApplicationEvent(appEvent, ToFailed);
        }

        /// <summary>
        /// Keeps the two errors that say something other than "no connection" and folds the rest
        /// together: ConnectionBroken, for instance, is logged as ConnectionNotEstablished. The
        /// socket error is dropped.
        /// </summary>
        private void OnConnectionFailed(ConnectorStateErrors error, int socketError) =>
            ToFailed(error is SerializationError or ApplicationEventResume ? error : ConnectionNotEstablished);

        private void ToCompleted()
        {
            NetworkConnector.SendSessionEvent(SessionEventType.SessionRestored);
            // Reset only here, after the return request that carries this id has succeeded.
            ClientContext.BattleSessionId = "";
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleLoadingStatus.Completed);
            GoOnWith(new CSMainUnlockScreen(isAfterBattle: true));
        }

        private void ToFailed(ConnectorStateErrors error)
        {
            // The second argument is false only for Failed and Denied; DeniedByMainSessionExpired,
            // for example, passes true.
            ClientMainNetworkConnector.LogFailure($"Failed to returning from the battle (error={error})", error is not (Failed or Denied));
            Relogin(this, LogoutReason.None);
        }
    }

    private sealed class CSMainReturnFromBattleWaiter(Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractMessageWaiterEventer<ReturnFromBattleAnswer>(onCompleted, onFailed)
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            if (appEvent != ApplicationEvent.Quit)
                HandleApplicationEvent(appEvent, error => ToFailed(error, null));
        }

        protected override void SendRequest()
        {
            SendRequestMessageAsync(new ReturnFromBattleRequest
            {
                SessionId = SessionId,
                BattleSessionId = ClientContext.BattleSessionId,
                GameSessionId = SCSystemInfo.GameSessionId,
            }, 0);
            // Sent after the return request. The flag is reset below in either case, so one
            // observer exit is reported only once.
            if (ClientBattleContext.IsOBQuit)
                Module.SendReturnRoom(false);
            ClientBattleContext.IsOBQuit = false;
        }

        /// <summary>
        /// An expired session gets an error of its own and every other refusal becomes Denied. Both
        /// end in a new logon; CSMainReturnFromBattle.ToFailed only logs them differently.
        /// </summary>
        protected override ConnectorStateErrors DoMessageReceived(ReturnFromBattleAnswer answer)
        {
            if (answer.Confirm)
                return Success;
            SCDebug.Warning($"The server has not confirmed return from the battle (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
            return answer.Status == ReturnFromBattleAnswer.STATUS_CLIENT_SESSION_EXPIRED ? DeniedByMainSessionExpired : Denied;
        }

        protected override void ToCompletedImpl()
        {
            base.ToCompletedImpl();
            ReportConnection(nameof(ClientReturnFromBattleLoadingStatus.ReturnFromBattle));
        }
    }

    /// <summary>The server knew nothing of the replay: to it the connection was merely broken.</summary>
    private sealed class CSMainReturnFromBattleReplay : CSMainState
    {
        public override void OnStart()
        {
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleReplayStatus.ReturnFromBattleReplay);
            // No failure callback is given, because the restore state deals with its own failure
            // and leads to the logon itself.
            Push(new CSMainSessionRestore(SessionRestoreReason.ReturnFromBattleReplay, ToCompleted));
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
        }

        private void ToCompleted()
        {
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleReplayStatus.Completed);
            // The order matters: the run state takes this state's place first, and the ping waiter
            // is then laid over it. CSMainUnlockScreen, which starts the pings after a battle, is
            // skipped here. The kept message is dispatched last, when the run state is already in
            // place.
            GoOnWith(new CSMainRun());
            Push(new CSPingWaiter());
            SendEventHelper.SendEvent(Network, ClientEventName.ReplayFinish, null);
            UnansweredNotification.ShowAgain();
        }
    }
}
