/*
 * Shows on the main thread, as each tick falls due, the view commands that the logic thread made
 * for it. LogicCommandsExecute runs from OnUpdate: it works on the batch being shown, pops further
 * due ones, then checks for a stall and holds the time around dialogs. Commands that need more
 * frames stay in the shown batch, and no other batch is popped until it is empty. SetWaiting
 * merges the overlapping reasons for waiting into a single window.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// Shows the ticks as they become due, and says so when none come.
public sealed partial class LogicManager
{
    public const int WaitingForServerText = 1912;
    public const int ShowWaitingWindowForSessionRestoreTimeout = 3000;

    private const int CatchingUpText = 860;
    private const int LogicSuspensionTimeout = 3000;
    private const int BatchesOfFrameMax = 10;
    /// <summary>
    /// DeltaTime is either at most 0.9 or exactly 1, so this is met just when BattleTimeUtils
    /// counts the tick as over.
    /// </summary>
    private const float TickOver = 0.99f;

    private readonly List<AbstractLogicCommand> m_commandListAtLast = new(8), m_releaseCommands = new(256);
    private bool m_isLogicThreadPaused;
    private int m_pauseGraphicsTick, m_checkLogicSuspensionTick;
    private long m_checkLogicSuspensionTime;
    private WaitingWindowTypes m_waitingWindowTypes;
    private IGUIManagedWindowHandle? m_waitingWindowHandle;

    [Flags]
    private enum WaitingWindowTypes { None = 0, Suspension = 1, Resumption = 2, FastExecution = 4 }

    /// <summary>While anybody holds it, the engine's time stands still.</summary>
    public Locker PauseGraphicsLocker { get; private set; } = null!;

    private static bool IsHeldByDialog => ClientBattleContext.IsLogicPausedForGraphic;

    /// <summary>
    /// A new locker drops the holds on the old one, and taking away all current reasons closes the
    /// waiting window. A tick of -1 stands for no pending hold.
    /// </summary>
    private void ResetPlayback()
    {
        (m_pauseGraphicsTick, m_checkLogicSuspensionTick) = (-1, -1);
        PauseGraphicsLocker = new();
        PauseGraphicsLocker.OnLockChanged += UpdateGraphicsPause;
        SetWaiting(m_waitingWindowTypes, false);
        BattleTimeUtils.Clear();
    }

    private void UpdateGraphicsPause()
    {
        if (ClientBattleContext.IsGraphicPaused == PauseGraphicsLocker.IsLocked)
            return;
        ClientBattleContext.IsGraphicPaused = PauseGraphicsLocker.IsLocked;
        Clock.Scale = PauseGraphicsLocker.IsLocked ? 0 : 1;
    }

    private void LogicCommandsExecute()
    {
        var shown = ClientBattleContext.LogicCommandContext.Graphics;
        if (!IsHeldByDialog)
        {
            PlayDueBatches(shown);
            // The logic may go on only once the shown batch is empty. AICommandsExecute, which
            // comes later in the same frame, acts on the flag.
            if (shown.Commands.Count == 0 && ClientBattleContext.IsNeedSendBattleResume)
                (ClientBattleContext.IsNeedSendBattleResume, ClientBattleContext.IsNeedResumeLogic) = (false, true);
        }
        CheckLogicSuspension(shown.Tick);
        HoldTimeForDialog(shown.Tick);
    }

    /// <summary>
    /// Leftovers go first, with a fresh DeltaTime. If the shown tick was due at 0 and the next at
    /// one ProcessLogicTimeout, a frame at 1.3 of it gives the leftovers a DeltaTime of 1, which
    /// ends them; then the next batch is popped and starts at 0.3.
    /// </summary>
    private void PlayDueBatches(GraphicsCurrents shown)
    {
        BattleOptimizator.SetFastExecution(shown.IsFastExecution);
        BattleTimeUtils.UpdateTime();
        Play(shown);
        // Pop returns the old list to the pool and asserts that it is empty, hence the check on
        // Commands. Batches without commands don't count towards the limit, so a run of idle ticks
        // passes in one frame.
        for (var played = 0; played < BatchesOfFrameMax && shown.Commands.Count == 0 && !IsHeldByDialog;)
        {
            if (!ClientBattleContext.LogicCommandContext.Pop(Utils.GetMilliTicks()))
                break;
            Executor.DebugGraphicsTick = shown.Tick;
            BattleOptimizator.SetFastExecution(shown.IsFastExecution);
            BattleTimeUtils.UpdateTime();
            if (Play(shown))
                played++;
        }
        // Undoes only the pause that Play made, not one that it found.
        if (m_isLogicThreadPaused)
            Executor.ResumeThread();
        m_isLogicThreadPaused = false;
    }

    private bool Play(GraphicsCurrents batch)
    {
        if (batch.Commands.Count == 0)
            return false;
        // At full speed the logic would pile up batches faster than they can be shown.
        if (batch.IsFastExecution && !m_isLogicThreadPaused && !Executor.IsThreadPaused)
        {
            m_isLogicThreadPaused = true;
            Executor.PauseThread();
        }
        // Commands marked as last are set aside by the first walk, then appended behind whatever
        // it left and walked in turn. If a dialog opens meanwhile, they wait in the batch with
        // their mark already cleared.
        Walk(batch, from: 0);
        var firstDeferred = batch.Commands.Count;
        batch.Commands.AddRange(m_commandListAtLast);
        m_commandListAtLast.Clear();
        Walk(batch, firstDeferred);
        ClientBattleContext.CommandAdd.ReleaseCommands(m_releaseCommands);
        m_releaseCommands.Clear();
        return true;
    }

    /// <summary>Leaves in the batch, in their order, the commands that aren't done and those that a dialog kept from their turn.</summary>
    private void Walk(GraphicsCurrents batch, int from)
    {
        var commands = batch.Commands;
        // Unfinished commands are moved forward to kept. With A done, B not and C done, B goes to
        // 0, kept is 1 and next is 3, so RemoveRange(1, 2) leaves B. If A opens a dialog, next is
        // 1 and RemoveRange(0, 1) leaves B and C.
        int kept = from, next = from;
        while (next < commands.Count && !IsHeldByDialog)
        {
            var command = commands[next++];
            if (command.IsExecutionSingleAndLast)
            {
                command.IsExecutionSingleAndLast = false;
                m_commandListAtLast.Add(command);
            }
            else if (Execute(command, batch))
                m_releaseCommands.Add(command);
            else
                commands[kept++] = command;
        }
        commands.RemoveRange(kept, next - kept);
    }

    /// <summary>
    /// A command ends when it says so, when its tick is over, or when it throws; an exception is
    /// logged and the rest of the batch goes on.
    /// </summary>
    private static bool Execute(AbstractLogicCommand command, GraphicsCurrents batch)
    {
        try
        {
            return command.Execute(BattleTimeUtils.DeltaTime) || BattleTimeUtils.DeltaTime >= TickOver;
        }
        catch (Exception error)
        {
            SCDebug.Exception("Execution of logic command caused an exception", new ClientEventPairList
            {
                { CEParamNameI.Tick, batch.Tick }, { CEParamNameS.Class, command.GetType().Name }, { CEParamNameB.IsFastExecution, batch.IsFastExecution },
            }, error);
            return true;
        }
    }

    /// <summary>After a dialog the time stands until the next tick shows, so that nothing moves ahead of the model.</summary>
    private void HoldTimeForDialog(int tick)
    {
        if (IsHeldByDialog)
        {
            m_pauseGraphicsTick = tick;
            if (!PauseGraphicsLocker.HasLock(this))
                PauseGraphicsLocker.Lock(this);
        }
        else if (m_pauseGraphicsTick != -1 && m_pauseGraphicsTick != tick)
        {
            m_pauseGraphicsTick = -1;
            PauseGraphicsLocker.Unlock(this);
        }
    }

    private void CheckLogicSuspension(int tick)
    {
        if (!BattleStartModeHelper.IsPvP || tick <= LogicThread.FirstLiveLogicTick)
            return;
        var now = Utils.GetMilliTicks();
        // A new tick, a dialog or stopped logic moves the deadline ahead. If tick 120 appears at
        // 50000 and is still shown at 53000, the window opens; tick 121 sets a new deadline and so
        // closes it.
        if (tick > m_checkLogicSuspensionTick || IsHeldByDialog || !m_isLogicStarted)
            (m_checkLogicSuspensionTick, m_checkLogicSuspensionTime) = (tick, now + LogicSuspensionTimeout);
        SetWaiting(WaitingWindowTypes.Suspension, now >= m_checkLogicSuspensionTime);
    }

    private void UpdateFastExecutionWindow()
    {
        // Read once, because the logic thread's handlers can change the field between the uses.
        // The selection is cleared only on the change to fast, before SetWaiting records it.
        var isFast = m_fastExecutionEnabled;
        if (isFast && (m_waitingWindowTypes & WaitingWindowTypes.FastExecution) == 0)
            ClientBattleContext.Selection.ClearSelection();
        SetWaiting(WaitingWindowTypes.FastExecution, isFast);
    }

    private IEnumerator WaitForResumption()
    {
        SetWaiting(WaitingWindowTypes.Resumption, true);
        yield return new WaitForBattleTick(ClientBattleContext.ResumptionTick);
        SetWaiting(WaitingWindowTypes.Resumption, false);
    }

    /// <summary>One window serves all reasons.</summary>
    private void SetWaiting(WaitingWindowTypes reason, bool isOn)
    {
        var reasons = isOn ? m_waitingWindowTypes | reason : m_waitingWindowTypes & ~reason;
        if (reasons == m_waitingWindowTypes)
            return;
        m_waitingWindowTypes = reasons;
        // Only a stall on its own reads as waiting for the server. Suspension with Resumption is 3
        // and shows the catching-up text; when Resumption ends, 1 is left and the text changes.
        var text = Texts.Get(reasons == WaitingWindowTypes.Suspension ? WaitingForServerText : CatchingUpText);
        if (m_waitingWindowHandle == null)
            m_waitingWindowHandle = reasons == WaitingWindowTypes.None ? null : Screen.WaitingWindow.Show(text, default, GUIManagedWindowDepth.Normal, 0);
        else if (reasons != WaitingWindowTypes.None)
            Screen.WaitingWindow.ChangeText(m_waitingWindowHandle, text, null);
        else
        {
            Screen.WaitingWindow.Close(m_waitingWindowHandle);
            m_waitingWindowHandle = null;
        }
    }
}
