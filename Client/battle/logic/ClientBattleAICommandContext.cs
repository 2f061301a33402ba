namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>The ticks from <see cref="Tick"/> up to, but without, <see cref="LastTick"/>, and the orders of the first. Copies share the list.</summary>
/// <param name="ServerTime">When the first tick is due.</param>
/// <param name="Meta">Null unless it came from the server.</param>
public record struct LogicExecutionInterval(long ServerTime, int Tick, int LastTick, MessageMeta? Meta)
{
    public List<AIComm>? Commands { get; private set; }

    public void SetCommandListCapacity(int capacity)
    {
        if (capacity == 0)
            Commands = null;
        else
            (Commands ??= []).Capacity = capacity;
    }

    public void AddAICommand(AIComm command) => (Commands ??= []).Add(command);

    public readonly void CopyTo(List<AIComm> commands)
    {
        if (Commands != null)
            commands.AddRange(Commands);
    }

    public void ClearAICommands()
    {
        Commands?.Clear();
        Commands = null;
    }

    public override readonly string ToString() =>
        $"{{m_serverTime={ServerTime}, m_tick={Tick}, m_lastTick={LastTick}, commands.count={Commands?.Count.ToString() ?? "null"}}}";
}

/// <summary>What one thread knows of the orders.</summary>
public abstract class AbstractAICommandsCurrents(int maxWorkingTick)
{
    /// <summary>The first tick that isn't granted yet; -1 while none is.</summary>
    public int MaxWorkingTick { get; protected set; } = maxWorkingTick;

    /// <summary>The length of the newest interval.</summary>
    public int BattleTicksInterval { get; protected set; }

    public LogicExecutionInterval LogicExecutionInterval { get; protected set; }

    public bool IsNextLogicExecutionIntervalCanBeAbsent { get; protected set; }

    /// <summary>The player's orders that have no tick yet.</summary>
    public List<AIComm> UntickedAICommands { get; } = new(16);

    public int IntervalCount { get; protected set; }
}

public sealed class GraphicsAICommandsCurrents(int maxWorkingTick) : AbstractAICommandsCurrents(maxWorkingTick)
{
    /// <summary>An interval waits to be pushed; another one would take its place.</summary>
    public bool IsChanged { get; private set; }

    public void SetLogicExecutionInterval(LogicExecutionInterval interval, int battleTicksInterval, bool isNextLogicExecutionIntervalCanBeAbsent)
    {
        MaxWorkingTick = interval.LastTick;
        BattleTicksInterval = battleTicksInterval;
        LogicExecutionInterval = interval;
        IsNextLogicExecutionIntervalCanBeAbsent = isNextLogicExecutionIntervalCanBeAbsent;
        IsChanged = true;
    }

    public void IncrementIntervalCount() => IntervalCount++;

    public void Reset() => IsChanged = false;
}

public sealed class LogicAICommandsCurrents(int maxWorkingTick) : AbstractAICommandsCurrents(maxWorkingTick)
{
    /// <summary>What was taken last has been executed.</summary>
    public bool IsExecuted { get; set; } = true;

    public void SetLogicExecutionInterval(
        LogicExecutionInterval interval, int maxWorkingTick, int battleTicksInterval, bool isNextLogicExecutionIntervalCanBeAbsent, int intervalCount)
    {
        MaxWorkingTick = maxWorkingTick;
        BattleTicksInterval = battleTicksInterval;
        IsNextLogicExecutionIntervalCanBeAbsent = isNextLogicExecutionIntervalCanBeAbsent;
        var left = LogicExecutionInterval.Commands?.Count ?? 0;
        SCDebug.AssertFmt(left == 0, "SetLogicExecutionInterval::tick={0}, count={1}", LogicExecutionInterval.Tick, left);
        LogicExecutionInterval = interval;
        IntervalCount = intervalCount;
    }
}

/// <summary>Carries intervals and the player's own orders from the main thread to the logic thread.</summary>
public sealed class ClientBattleAICommandContext : IDisposable
{
    private readonly LogicAICommandsCurrents m_logic;
    private readonly GraphicsAICommandsCurrents m_graphics;
    private readonly Queue<AICommandsData> m_logicExecutionIntervals = new(16);
    private readonly List<AIComm> m_untickedAICommands = new(16);
    private readonly object m_lockObject = new();
    private int m_maxWorkingTick, m_battleTicksInterval;

    public ClientBattleAICommandContext(int currentTick)
    {
        m_maxWorkingTick = currentTick == 0 ? -1 : currentTick;
        m_logic = new(m_maxWorkingTick);
        m_graphics = new(m_maxWorkingTick);
    }

    /// <summary>Raised on the main thread after an interval was queued.</summary>
    public event Action? OnIntervalPushed;

    public LogicAICommandsCurrents Logic
    {
        get
        {
            VYRDebug.AssertLogicThread();
            return m_logic;
        }
    }

    public GraphicsAICommandsCurrents Graphics
    {
        get
        {
            VYRDebug.AssertMainThread();
            return m_graphics;
        }
    }

    public void Push()
    {
        var graphics = Graphics;
        var hasInterval = graphics.IsChanged;
        lock (m_lockObject)
        {
            if (hasInterval)
            {
                m_logicExecutionIntervals.Enqueue(
                    new(graphics.LogicExecutionInterval, graphics.IsNextLogicExecutionIntervalCanBeAbsent, graphics.IntervalCount));
                (m_maxWorkingTick, m_battleTicksInterval) = (graphics.MaxWorkingTick, graphics.BattleTicksInterval);
            }
            Move(graphics.UntickedAICommands, m_untickedAICommands);
            graphics.Reset();
        }
        if (hasInterval)
            OnIntervalPushed?.Invoke();
    }

    /// <summary>Takes the oldest interval, together with what the newest one grants.</summary>
    public bool ColdPop()
    {
        var logic = Logic;
        lock (m_lockObject)
        {
            if (!m_logicExecutionIntervals.TryDequeue(out var next))
                return false;
            logic.SetLogicExecutionInterval(
                next.LogicExecutionInterval, m_maxWorkingTick, m_battleTicksInterval, next.IsNextLogicExecutionIntervalCanBeAbsent, next.IntervalCount);
            logic.IsExecuted = false;
            return true;
        }
    }

    /// <summary>Takes the player's own orders.</summary>
    public void WarmPop()
    {
        var logic = Logic;
        lock (m_lockObject)
            Move(m_untickedAICommands, logic.UntickedAICommands);
        logic.IsExecuted = false;
    }

    public void Dispose()
    {
        OnIntervalPushed = null;
        lock (m_lockObject)
        {
            m_logicExecutionIntervals.Clear();
            m_untickedAICommands.Clear();
        }
    }

    private static void Move(List<AIComm> from, List<AIComm> to)
    {
        to.AddRange(from);
        from.Clear();
    }

    private readonly record struct AICommandsData(LogicExecutionInterval LogicExecutionInterval,
        bool IsNextLogicExecutionIntervalCanBeAbsent, int IntervalCount);
}
