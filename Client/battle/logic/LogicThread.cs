using System.Threading;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

public delegate void LogicExceptionHandlerDelegate(Exception exception);

/// <summary>The logic of a battle can't go on.</summary>
public sealed class LogicAbortException : SCException
{
    public LogicAbortException(string message, string shortMessage) : base(message, shortMessage)
    {
    }

    public LogicAbortException(string message, ClientEventPairList? parameters, Exception inner) : base(message, parameters, inner)
    {
    }
}

/// <summary>
/// Runs the model of one battle, once, on a thread of its own: a tick every period, within the intervals that the server grants
/// or by its own schedule. It never polls: whatever could end one of its waits wakes it.
/// </summary>
public sealed partial class LogicThread
{
    /// <summary>Tick 0 runs while the battle loads.</summary>
    public const int FirstLiveLogicTick = 1;

    public const int ExtraTicksAfterFinishBattle = 28;
    public const int LogicTicksIntervalDefault = 8;
    public const int LogicTicksPerSecond = 10;
    public const int ProcessLogicTimeoutDefault = 100;

    private const int AbortTimeout = 500;
    private const int NoTick = -1;

    private static volatile int m_processLogicTimeout = ProcessLogicTimeoutDefault;

    private readonly AutoResetEvent m_wake = new(false);
    private readonly Lock m_lockTransmittedData = new();
    private readonly Queue<WaitHandle> m_waitHandles = [];
    private readonly Queue<Action> m_posted = [];
    private volatile bool m_isPostUrgent;
    private int m_fastExecutionLogicToTickNew = NoTick;

    private volatile Thread? m_thread;
    private volatile bool m_isTerminated, m_isThreadPaused, m_isLogicPausedNew;
    private long m_serverStartTime;
    private Action? m_fastExecutionStartHandler, m_fastExecutionCompleteHandler;
    private LogicExceptionHandlerDelegate? m_logicExceptionHandler;
    private AbstractAICommandLogReader m_aiCommandLogReader = new AICommandLogReaderEmpty();

    /// <summary>Milliseconds from tick to tick; replays change it.</summary>
    public static int ProcessLogicTimeout { get => m_processLogicTimeout; set => m_processLogicTimeout = value; }

    public bool IsThreadWork => m_thread is { IsAlive: true };

    public bool IsThreadPaused => m_isThreadPaused;

    public bool IsLogicPaused => m_isLogicPausedNew;

    /// <summary>The tick that the view has taken last.</summary>
    public int DebugGraphicsTick { get; set; } = NoTick;

    public AbstractAICommandLogWriter GetAICommandLogWriter { get; private set; } = new AICommandLogWriterEmpty();

    public AICommandExecutionProfiler AICommandExecutionProfiler { get; } = new();

    public LogicFreezeProfiler LogicFreezeProfiler { get; } = new();

    /// <summary>0 until the server has appointed it.</summary>
    public long ServerStartTime
    {
        get => Volatile.Read(ref m_serverStartTime);
        set
        {
            var isFresh = ClientBattleContext.ResumptionTick < 1;
            LogicFreezeProfiler.Start(isFresh ? Utils.ServerMilliTimeToClientMilliTime(value + ProcessLogicTimeoutDefault) : Utils.GetMilliTicks());
            Volatile.Write(ref m_serverStartTime, value);
            Wake();
        }
    }

    public void SetLogicExceptionHandler(LogicExceptionHandlerDelegate handler) => m_logicExceptionHandler = handler;

    public void SetFastExecutionStartHandler(Action handler) => m_fastExecutionStartHandler = handler;

    public void SetFastExecutionCompleteHandler(Action handler) => m_fastExecutionCompleteHandler = handler;

    public AbstractAICommandLogReader GetAICommandLogReader() => m_aiCommandLogReader;

    public void SetAICommandLogReader(AbstractAICommandLogReader logger) => m_aiCommandLogReader = logger ?? throw new ArgumentNullException(nameof(logger));

    public void SetAICommandLogWriter(AbstractAICommandLogWriter logger) => GetAICommandLogWriter = logger ?? throw new ArgumentNullException(nameof(logger));

    public void StartLogicService(Battle battle, long serverStartFirstTickTime)
    {
        SCDebug.AssertIsNull(m_thread, "Double logic thread creation");
        ProcessLogicTimeout = ProcessLogicTimeoutDefault;
        m_battle = battle;
        m_orders = ClientBattleContext.AICommandContext;
        m_batches = ClientBattleContext.LogicCommandContext;
        m_orders.OnIntervalPushed += Wake;
        m_lastExecutableTick = Tick;
        m_serverTimeNextRun = serverStartFirstTickTime + (long)Tick * ProcessLogicTimeout;
        battle.Profiler = new ClientBattleProfiler();
        var thread = m_thread = new Thread(RunGuarded) { Name = "Logic", IsBackground = true };
        thread.Start();
    }

    /// <summary>The thread ends after the tick that it is working on.</summary>
    public void Stop()
    {
        m_isTerminated = true;
        m_isThreadPaused = false;
        Wake();
    }

    /// <summary>Stops and waits. A thread can't be killed: one that hangs in a tick is left behind, and publishes nothing any more.</summary>
    public void Abort()
    {
        Stop();
        if (m_thread is { } thread && !thread.Join(AbortTimeout))
            SCDebug.Warning("LogicThread.Abort::The thread has not ended in time");
    }

    /// <summary>No further tick runs until the handle is signalled.</summary>
    public void AddWaitHandle(WaitHandle waitHandle)
    {
        lock (m_lockTransmittedData)
            m_waitHandles.Enqueue(waitHandle);
    }

    /// <summary>The way for the main thread to touch the model: the action runs before the next tick.</summary>
    public void Post(Action action)
    {
        lock (m_lockTransmittedData)
            m_posted.Enqueue(action);
    }

    /// <summary>The same for what has to be seen even while a wait handle holds the battle.</summary>
    public void PostAtOnce(Action action)
    {
        Post(action);
        m_isPostUrgent = true;
        Wake();
    }

    public void PauseThread()
    {
        SCDebug.Assert(!m_isThreadPaused);
        m_isThreadPaused = true;
    }

    public void ResumeThread()
    {
        m_isThreadPaused = false;
        Wake();
    }

    /// <summary>From within a tick: it is the last until the logic is resumed. In a match the server has to hold there too.</summary>
    public void PauseLogic()
    {
        const string notPaused = "LogicThread.PauseLogic::Client logic sets up a pauze but server has not pauzed yet";
        if (m_isLogicPausedNew)
            return;
        SCDebug.Debug($"LogicThread.PauseLogic (currentTick={Tick})");
        m_isLogicPausedNew = true;
        if (BattleStartModeHelper.IsPvP && MaxWorkingTick != Tick + 1)
            throw new LogicAbortException($"{notPaused} (currentTick={Tick}, maxWorkingTick={MaxWorkingTick})", notPaused);
    }

    public void ResumeLogic(int resumeTick)
    {
        if (!m_isLogicPausedNew)
            return;
        SCDebug.Debug($"LogicThread.ResumeLogic (resumeTick={resumeTick}, currentTick={Tick})");
        if (resumeTick != Tick)
            SCDebug.Error("LogicThread.ResumeLogic::currentTick != resumeTick",
                new ClientEventPairList { { CEParamNameI.CurrentTick, Tick }, { CEParamNameI.ResumeTick, resumeTick } });
        m_isLogicPausedNew = false;
        Wake();
    }

    /// <summary>Runs at full speed up to that tick. From any thread, also before the start.</summary>
    public void FastExecuteLogicToTick(int tick)
    {
        lock (m_lockTransmittedData)
            m_fastExecutionLogicToTickNew = tick;
        Wake();
    }

    private static void Call(Action? handler)
    {
        try
        {
            handler?.Invoke();
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    private void Wake() => m_wake.Set();

    private void RunGuarded()
    {
        VYRDebug.LogicThread = Thread.CurrentThread;
        EmberLogHandler.CollectOnThisThread(new BattleLogicInfoLogCollector());
        try
        {
            Run();
            SCDebug.Debug($"{m_battle.Casualties}\nProfiler statistics:\n{m_battle.Profiler?.Statistics}");
        }
        catch (Exception error)
        {
            if (error is LogicAbortException)
                SCDebug.Exception(error);
            else
                SCDebug.Exception("Logic unhandled exception", error);
            Call(() => m_logicExceptionHandler?.Invoke(error));
        }
        finally
        {
            VYRDebug.LogicThread = null;
            Call(m_aiCommandLogReader.Close);
            Call(GetAICommandLogWriter.Close);
        }
    }
}
