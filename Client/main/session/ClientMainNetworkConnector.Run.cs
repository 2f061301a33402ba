/*
 * Keeps the main connection going once a session exists: received messages are dispatched on each
 * update, and a broken or silent connection goes to session restore. CSMainAbstractRun holds this
 * loop for two states. CSMainUnlockScreen covers the screen and ends in CSMainRun when the unlock
 * message comes, or in a battle through the map window; if the server stays silent too long, the
 * player must log on again. CSMainRun marks the connector as running and keeps the clock
 * synchronised. Overrides of OnStart, OnActivate and Update must call the base, which sets up the
 * checker, reopens sending and runs the loop.
 */
namespace com.stonecrow.vyr.scenes.main;

// The session's steady loop.
public sealed partial class ClientMainNetworkConnector
{
    /// <summary>Hands all messages to their handlers, and restores the session when the connection breaks or goes quiet.</summary>
    private abstract class CSMainAbstractRun : CSMainState
    {
        /// <summary>
        /// Created in OnStart and used by each Update, so a derived state that skips base.OnStart
        /// would fail on null.
        /// </summary>
        private MainRunCheckerWaitMessage m_checkerWaitMessage = null!;

        public override void OnStart() => m_checkerWaitMessage = new MainRunCheckerWaitMessage(NetworkConnector);

        /// <summary>A restore above this state has closed the gate.</summary>
        public override void OnActivate() => Current.CanSendCommonamd = true;

        public override void Update()
        {
            // Timeouts are checked only when ProcessingAllReceivedMessages returns false. The "is
            // var" part matches whatever Check returns and merely names it, so any verdict but
            // HaveTime starts a restore.
            if (!Network.ProcessingAllReceivedMessages() && m_checkerWaitMessage.Check() is var verdict and not TimeoutExpiredReason.HaveTime)
                NetworkConnector.ToSessionRestore(SessionRestoreStatusConverter.ConvertToSessionRestoreReason(verdict), null);
        }

        public override void OnNetworkEvent(NetworkEventType eventType)
        {
            // A serialization error leads to a new logon, not to a restore. Resuming is tested
            // before the event is converted, because the reason matters later: with
            // ApplicationEventResume, CSMainSessionRestore shows a dialog for an expired session
            // instead of logging on silently.
            if (eventType == NetworkEventType.SerializationError)
                ExplainAndRelogin(this, ErrorText, Explain(ConnectorStateErrors.SerializationError), GUIDialogWindowType.Error, LogoutReason.Exception);
            else if (ApplicationUtils.ShowWarnOnResume && ApplicationUtils.InResuming)
                NetworkConnector.ToSessionRestore(SessionRestoreReason.ApplicationEventResume, null);
            else
                NetworkConnector.ToSessionRestore(SessionRestoreStatusConverter.ConvertToSessionRestoreReason(eventType), null);
        }
    }

    /// <summary>A socket that hears nothing is not idle while something could still be sent.</summary>
    private sealed class MainRunCheckerWaitMessage(INetworkConnector connector) : NetworkConnectorCheckerWaitMessage(connector)
    {
        protected override TimeoutExpiredReason CheckSocketIsIdle(long now)
        {
            // Only SocketIsIdle is softened, and only if the last message was sent no longer ago
            // than MainSendMessageTimeout, the limit included. Every other verdict of the base
            // passes unchanged.
            var verdict = base.CheckSocketIsIdle(now);
            var hasSent = now - Network.TimeLastSendedMessages <= ClientConfiguration.MainSendMessageTimeout;
            return verdict == TimeoutExpiredReason.SocketIsIdle && hasSent ? TimeoutExpiredReason.HaveTime : verdict;
        }
    }

    /// <summary>Covers the screen until the server unlocks it, or sends the player back into a battle that is still running.</summary>
    private sealed class CSMainUnlockScreen(bool isAfterBattle) : CSMainAbstractRun
    {
        private const int RejoinBattleText = 814, RejoinAsObserverText = 300007, QualityResetText = 1968;
        private const int ObserverAlliance = -1;

        /// <summary>
        /// Ids of missions for which OnGoToBattleProposal refuses without asking the player.
        /// </summary>
        private static readonly int[] missionsWithoutReturn = [2000, 2100];

        private IGUIManagedWindowHandle? m_windowHandleGoToBattleProposal;
        /// <summary>
        /// Start of the current wait in milliseconds. RestartWaiting moves it forward, so Update
        /// measures uninterrupted silence and not the whole life of the state.
        /// </summary>
        private long m_startWaitingTime;

        private static GUIMainStrategicMapWindow Map => Screen.GUIDispatcher.StrategicMapWindow;

        public override void OnStart()
        {
            base.OnStart();
            RestartWaiting();
            ShowWaitingWindow(GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Background);
            // After a battle the connection is new, so pings and clock synchronisation are started
            // here. The synchronizer's callbacks are empty: neither its success nor its failure
            // affects the unlocking.
            if (isAfterBattle)
            {
                Push(new CSPingWaiter());
                Push(new CSTimeSynchronizer(null, true, () => { }, (_, _) => { }));
            }
            var dispatcher = Network.MessageDispatcher;
            // Each handler registered from here on has its counterpart in OnEnd; a new one needs
            // both, or it would outlive the state.
            dispatcher.RegisterGlobalMessageHandler(OnAnyMessage);
            dispatcher.Register(MessageTypes.GO_TO_BATTLE_PROPOSAL, OnGoToBattleProposal);
            dispatcher.Register(MessageTypes.CLIENT_UNLOCK_NOTIFICATION, OnUnlock);
            dispatcher.Register(MessageTypes.GO_TO_BATTLE_NOTIFICATION, OnGoToBattleNotification);
            if (ClientMainContext.IsQualityReset)
                MainUIEventHelper.InfoFeed.AddMessage(
                    QualityResetText, InfoFeedIconNames.Attention, InfoFeedIconColors.Red, FeedbackNotificatorHelper.IFMain, GUIInfoFeedOptions.TripleTime);
            // Cleared so that the message appears once and not at each later unlock.
            ClientMainContext.IsQualityReset = false;
        }

        public override void OnEnd()
        {
            SafeUnregister(OnGoToBattleProposal);
            SafeUnregister(OnUnlock);
            SafeUnregister(OnGoToBattleNotification);
            // The network may already be gone or disposed when the state ends, so it is checked
            // before the handler is removed.
            if (NetworkConnector.Network is { IsDisposed: false } network)
                network.MessageDispatcher.UnregisterGlobalMessageHandler(OnAnyMessage);
            // Closes a proposal the player has not answered. OnProposalAnswered sets the handle to
            // null, so an answered one is left alone.
            if (m_windowHandleGoToBattleProposal is { State: not GUIManagedWindowState.Closed })
                NetworkConnector.DialogWindow.Close(m_windowHandleGoToBattleProposal);
            base.OnEnd();
            if (Screen != null)
                Screen.EmptyWindow.Close();
        }

        public override void OnActivate()
        {
            base.OnActivate();
            RestartWaiting();
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            RestartWaiting();
            base.OnApplicationEvent(appEvent);
        }

        public override void Update()
        {
            base.Update();
            // The server isn't late while the player reads a window.
            if (m_waitingWindowHandle?.State != GUIManagedWindowState.Activated)
                RestartWaiting();
            var waited = Utils.GetMilliTicks() - m_startWaitingTime;
            // IsActive is tested because base.Update may just have laid a session restore over
            // this state; the player should not get a complaint about silence on top of it.
            if (waited < ClientConfiguration.ClientUnlockNotificationTimeout || !IsActive)
                return;
            const string Missing = $"{nameof(CSMainUnlockScreen)}::Server did not send {nameof(ClientUnlockNotification)}";
            SCDebug.Error($"{Missing} (waitingTime={waited})", Missing);
            CloseWaitingWindow();
            ExplainAndRelogin(this, NoAnswerText, ExplainMissing<ClientUnlockNotification>(), GUIDialogWindowType.Warning, LogoutReason.AuthFailed);
        }

        private void RestartWaiting() => m_startWaitingTime = Utils.GetMilliTicks();

        private void OnAnyMessage(Message message)
        {
            // Pings and clock answers arrive whether or not the server is getting on with the
            // unlock, so they don't count as progress.
            if (message is not (Ping or TimeSyncAnswer))
                RestartWaiting();
        }

        private void OnUnlock(Message message) => NetworkConnector.ConnectorStateNext(this, new CSMainRun());

        private void OnGoToBattleProposal(Message message)
        {
            var proposal = (GoToBattleProposal)message;
            // Read and cleared together, so a remembered refusal silences only one proposal. If
            // battle 7 was refused, the next proposal for 7 is declined without a dialog, but
            // another one for 7 asks the player.
            var refusedBattleId = ClientMainContext.RefusedBattleId;
            ClientMainContext.RefusedBattleId = ClientMainContext.NoBattle;
            if (proposal.BattleId == refusedBattleId || missionsWithoutReturn.Contains(proposal.Description.MissionDescription.Id))
            {
                Confirm(false);
                return;
            }
            // Taken before the dialog opens, so that GoToBattle learns when the proposal came and
            // not when the player answered.
            var arrival = Utils.GetMilliTicks();
            var text = Texts.Get(IsForObserver(proposal) ? RejoinAsObserverText : RejoinBattleText);
            m_windowHandleGoToBattleProposal = NetworkConnector.DialogWindow.Show(
                text, GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.Network, null, FeedbackNotificatorHelper.VibroWarning,
                answer => OnProposalAnswered(proposal, arrival, answer.Result == GUIDialogWindowResult.Ok));
        }

        private void OnProposalAnswered(GoToBattleProposal proposal, long arrival, bool isAccepted)
        {
            m_windowHandleGoToBattleProposal = null;
            // An observer who declines also leaves the room. The confirmation is then sent for
            // either answer, and before GoToBattle starts the way out.
            if (!isAccepted && IsForObserver(proposal))
                Module.SendReturnRoom(false);
            Confirm(isAccepted);
            if (!isAccepted)
                return;
            Map.GoToBattle(proposal, arrival);
            CloseWaitingWindow();
        }

        /// <summary>
        /// Here the player has no choice: the battle is confirmed at once. The handler is removed
        /// straight after, so a repeated notification can't start the departure twice.
        /// </summary>
        private void OnGoToBattleNotification(Message message)
        {
            Confirm(true);
            SafeUnregister(OnGoToBattleNotification);
            GUILoadingWindowHelper.SetUseUsualWindow();
            GUIMainStrategicMapWindow.ReturnFromBattleParams = new StrategicMapReturnFromBattle(true, true);
            Map.GoToBattle((GoToBattleNotification)message, Utils.GetMilliTicks());
            CloseWaitingWindow();
        }

        private static bool IsForObserver(GoToBattleProposal proposal) => proposal.Identifier.BattleAllianceNumber == ObserverAlliance;

        private void Confirm(bool confirm) => Network.SendMessageAsync(new GoToBattleConfirmation { Confirm = confirm });
    }

    /// <summary>Stays until the scene is left, and keeps the clock in step with the server's while nothing lies above it.</summary>
    private sealed class CSMainRun : CSMainAbstractRun
    {
        /// <summary>
        /// Created at the first activation, then only switched on and off as other states come and
        /// go above this one.
        /// </summary>
        private CSPeriodicTimeSynchronizer? m_periodicTimeSynchronizer;

        public override string StateToString() => "Run";

        public override void OnStart()
        {
            base.OnStart();
            SendEventHelper.TrySendDeferredEventMessages(Network);
            // Drops a refusal that no proposal has used up during the unlocking, so it can't
            // affect a later one.
            ClientMainContext.RefusedBattleId = ClientMainContext.NoBattle;
            SetRunning(true);
        }

        public override void OnActivate()
        {
            base.OnActivate();
            if (m_periodicTimeSynchronizer == null)
                Push(m_periodicTimeSynchronizer = new CSPeriodicTimeSynchronizer(true));
            m_periodicTimeSynchronizer.SetActive(true);
        }

        public override void OnDeactivate() => m_periodicTimeSynchronizer?.SetActive(false);

        public override void OnEnd()
        {
            SetRunning(false);
            // The synchronizer is a state of its own, so it has to be closed explicitly. It is
            // null if this state was never activated.
            if (m_periodicTimeSynchronizer != null)
                NetworkConnector.ConnectorStateClose(m_periodicTimeSynchronizer);
        }

        private void SetRunning(bool isRunning)
        {
            var connector = (ClientMainNetworkConnector)NetworkConnector;
            // The flag is set before the event is raised, so a subscriber that reads IsCSRunned
            // sees the new value.
            connector.IsCSRunned = isRunning;
            connector.OnCSRunChangeState.SCSafeInvoke(isRunning);
        }
    }
}
