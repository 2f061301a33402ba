/*
 * Runs the life of a battle's logic on the main thread. InitiateExecutionFirstLogicTick starts the
 * logic thread through LogicStart, BattleStarted opens the battle to the player, and
 * LogicStopDelayed shows the end and leads to LogicStop. In between, OnUpdate shows due ticks and
 * passes the player's orders on. The logic thread reports back only through handlers that set
 * volatile fields, which OnUpdate reads, so failures and windows are handled on the main thread.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>The main thread's end of the logic: starts it, feeds it, shows its ticks and stops it.</summary>
public sealed partial class LogicManager : SceneComponent
{
    public const int BattleFailedText = 1925;

    private const int FirstTickDelay = 50, ActivitySeconds = 60;

    /// <summary>
    /// Set by the logic thread's handler, which keeps the first error, and read by OnUpdate. It is
    /// never reset, so a failure is final for this component.
    /// </summary>
    private volatile Exception? m_logicException;
    private volatile bool m_fastExecutionEnabled;
    /// <summary>
    /// True from LogicStart to LogicStop; while it is false, no stall is reported.
    /// </summary>
    private bool m_isLogicStarted;

    /// <summary>The context forgets the thread when it is cleared; this one still has to end it.</summary>
    private LogicThread? m_thread;

    private static LogicThread Executor => ClientBattleContext.LogicExecutor;

    private static BattleScreen Screen => ClientBattleContext.Screen;

    /// <summary>Hands the player's orders to the logic, and lets it go on after a dialog.</summary>
    public static void AICommandsExecute()
    {
        // During a dialog the orders stay in the main thread's list, and the first call after it
        // pushes them.
        if (ClientBattleContext.IsLogicPausedForGraphic)
            return;
        // Pushed before the logic resumes, so that it finds the orders when it goes on.
        ClientBattleContext.AICommandContext.Push();
        if (!ClientBattleContext.IsNeedResumeLogic)
            return;
        ClientBattleContext.IsNeedResumeLogic = false;
        Executor.ResumeLogic(ClientBattleContext.CurrentTick);
    }

    /// <summary>Runs tick 0, which puts everything on the field, while the battle still loads.</summary>
    public void InitiateExecutionFirstLogicTick()
    {
        var start = ClientBattleContext.ResumptionStartTime;
        // A replay's start time is the client's own and of no meaning to the schedule.
        if (start == 0 || !BattleStartModeHelper.IsWithServer)
            start = Utils.GetServerMilliTicks() + FirstTickDelay;
        m_logicExecutionIntervalTimeNext = start;
        // The grant has to precede LogicStart, so that the thread finds its first interval. It is
        // marked as last because the next one comes only after the server's start message, which
        // can take any time.
        if (IsFedByServer)
            Grant(NextInterval(0, LogicThread.FirstLiveLogicTick), LogicThread.LogicTicksIntervalDefault, isLast: true);
        LogicStart(start);
    }

    public void BattleStarted()
    {
        // LogicStopDelayed ignores calls in any other state, and NoteActivity loops only while
        // this one lasts.
        ClientBattleContext.BattleState = BattleState.Run;
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.Completed);
        Screen.GUIBattleDispatcher.GUI2D.TopCollider.SetActive(false);
        AudioHelper.PlayMusic(AudioFile.BattleMusic.ItemMusicBattleBuilding);
        VyrVibro.NotifyWarning();
        if (!BattleStartModeHelper.IsMapEditor)
            BattleGroupsInfoSerializer.Subscribe();
        if (!BattleStartModeHelper.IsWithServer)
            return;
        if (ClientBattleContext.ResumptionTick > 0)
        {
            StartRoutine(WaitForResumption());
            StartRoutine(RestoreGroups());
        }
        StartRoutine(NoteActivity());
    }

    /// <summary>Shows the end when the view gets to the first tick, and stops the logic at the second.</summary>
    public void LogicStopDelayed(bool isWin, int finishTick, int lastTick)
    {
        // Only the first call counts: later ones find the routine running or the state changed.
        if (ClientBattleContext.BattleState != BattleState.Run || IsRoutineRunning(nameof(Stopping)))
            return;
        // Deleted as soon as the end is known, not when it is shown, so that a decided battle
        // isn't offered for resumption.
        if (BattleStartModeHelper.IsWithServer)
            ResumptionBattleInfoUtils.Delete();
        if (isWin && ClientBattleContext.IsFirstMission)
            FirstMissionUtils.TrySetFinishedState(ClientBattleContext.Description!.Mission.Id);
        StartRoutine(Stopping(isWin, finishTick, lastTick), nameof(Stopping));
    }

    /// <summary>
    /// Can be called at any time and repeatedly. Before the start, or after an earlier stop, it
    /// only aborts the thread if there is one. Time is set running again first, as a dialog may
    /// have held it, and the pause flag is dropped so that PlayDueBatches doesn't resume a stopped
    /// thread.
    /// </summary>
    public void LogicStop(bool isWin)
    {
        Clock.Scale = 1;
        m_isLogicThreadPaused = false;
        if (!m_isLogicStarted)
        {
            m_thread?.Abort();
            return;
        }
        m_isLogicStarted = false;
        ClientBattleContext.BattleState = BattleState.Stop;
        m_thread!.Stop();
        if (!BattleStartModeHelper.IsReplay)
            BattleTelemetry.Report(m_complexMessagePingAverageProfiler.GetAvg());
        if (BattleStartModeHelper.IsWithServer)
            RefuseFurtherIntervals();
    }

    /// <summary>
    /// Stopping the routines also ends a pending Stopping, so LogicStopDelayed can work again. The
    /// fast flag is cleared, or the next update would reopen the window that ResetPlayback closes.
    /// </summary>
    public void ReplayRestart()
    {
        StopAllRoutines();
        m_fastExecutionEnabled = false;
        BattleGroupsInfoSerializer.Unsubscribe();
        ResetPlayback();
    }

    protected override void OnCreated()
    {
        ResetPlayback();
        EmberLogHandler.CollectOnThisThread(new BattleGraphicsInfoLogCollector());
    }

    /// <summary>
    /// A start message that arrives before this finds the status None and fails the battle.
    /// </summary>
    protected override void OnFirstUpdate()
    {
        if (BattleStartModeHelper.IsWithServer)
            ListenToServer();
    }

    protected override void OnUpdate()
    {
        if (m_logicException != null)
            FailByException(m_logicException);
        else if (ClientBattleContext.IsInitialized)
        {
            // The order matters: showing the ticks can set IsNeedResumeLogic, which
            // AICommandsExecute then uses in the same frame.
            UpdateFastExecutionWindow();
            LogicCommandsExecute();
            AICommandsExecute();
            BattleReplayUtils.UpdateReplayProgress();
        }
    }

    protected override void OnDisabled()
    {
        StopListeningToServer();
        BattleGroupsInfoSerializer.Unsubscribe();
    }

    protected override void OnDestroyed()
    {
        m_thread?.Abort();
        // The time is static and would otherwise carry over into the next battle.
        BattleTimeUtils.Clear();
        EmberLogHandler.CollectOnThisThread(null);
    }

    protected override void OnAppQuit() => LogicStop(isWin: false);

    /// <summary>
    /// Saved groups of another battle are ignored. The units are looked up only a second after the
    /// view reaches the tick of the saved groups. Groups are read from index 0 but stored from
    /// number 1.
    /// </summary>
    private static IEnumerator RestoreGroups()
    {
        var groups = BattleGroupsInfoSerializer.GetGroupsInfo();
        if (groups.BattleId != ClientBattleContext.BattleId)
            yield break;
        yield return new WaitForBattleTick(groups.Tick);
        yield return RoutineWait.Seconds(1);
        for (var index = 0; index < BattleGroupsInfo.GroupCount; index++)
            ClientBattleContext.Selection.SaveUnitsAsGroup(groups.GetValidUnitsForGroup(index), index + 1);
    }

    /// <summary>
    /// Notes the first activity after a full period, then repeats until the battle leaves Run; it
    /// can take up to one more period to end.
    /// </summary>
    private static IEnumerator NoteActivity()
    {
        yield return RoutineWait.Seconds(ActivitySeconds);
        while (ClientBattleContext.BattleState == BattleState.Run)
        {
            ResumptionBattleInfoUtils.UpdateBattleActivity();
            yield return RoutineWait.Seconds(ActivitySeconds);
        }
    }

    private static void ShowEnd(bool isWin)
    {
        ClientBattleContext.BattleState = BattleState.Finish;
        ClientBattleContext.IsBattleForciblyFinished = true;
        BattleWindowUtils.CloseDialogs();
        Screen.Layouts.GeneralDialog.CloseDialogIfActive();
        Screen.InputKeyManager.HideBattleFinishDialog();
        Screen.WindowManager.CloseAll();
        if (!ClientBattleContext.IsEditorReplay)
            BattleUIEventHelper.CreateFinalAnimation(isWin);
    }

    private void LogicStart(long serverStartTime)
    {
        SCDebug.Assert(!m_isLogicStarted);
        m_isLogicStarted = true;
        m_thread = Executor;
        // The handlers are set before the thread starts, since it may fail or begin catching up
        // right away.
        m_thread.SetLogicExceptionHandler(error => m_logicException ??= error);
        m_thread.SetFastExecutionStartHandler(() => m_fastExecutionEnabled = true);
        m_thread.SetFastExecutionCompleteHandler(() => m_fastExecutionEnabled = false);
        m_thread.StartLogicService(ClientBattleContext.Battle, serverStartTime);
    }

    /// <summary>
    /// Between the two ticks the view goes on behind the end animation, and only then is the logic
    /// stopped. A replay opened in the editor skips the first branch and leaves by the replay's.
    /// </summary>
    private IEnumerator Stopping(bool isWin, int finishTick, int lastTick)
    {
        yield return new WaitForBattleTick(finishTick);
        ShowEnd(isWin);
        yield return new WaitForBattleTick(lastTick);
        LogicStop(isWin);
        // With a server it is the connector that leaves the battle.
        if (BattleStartModeHelper.IsMapEditor && !ClientBattleContext.IsEditorReplay)
            ApplicationUtils.Quit();
        else if (BattleStartModeHelper.IsReplay)
            ClientBattleContext.NetworkConnector.ToQuitReplay();
        else if (BattleStartModeHelper.IsWithoutServerPvE)
            ClientBattleContext.NetworkConnector.ToReloading(LogoutReason.BattleIsFinished);
    }

    /// <summary>
    /// The map editor has no connector flow to report to, so it just quits.
    /// </summary>
    private void FailByException(Exception error)
    {
        if (!BattleStartModeHelper.IsMapEditor)
        {
            Fail(ExplanatoryDebugInfo.Exception(EDIPInputStyle.ErrorOnly, error), LogoutReason.Exception);
            return;
        }
        Enabled = false;
        ApplicationUtils.Quit();
    }

    private void Fail(ExplanatoryDebugInfo info, LogoutReason reason)
    {
        // Disabled first, because m_logicException stays set and another update would report it
        // again.
        Enabled = false;
        ClientBattleContext.NetworkConnector.BattleStartingFailed(Texts.Get(BattleFailedText), info, reason);
    }
}
