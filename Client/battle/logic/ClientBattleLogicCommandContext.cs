namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>The view commands of the tick that one thread is at.</summary>
public abstract class AbstractCurrents
{
    /// <summary>The battle's tick after the step that made the commands; -1 before the first.</summary>
    public int Tick { get; set; }

    /// <summary>The client's time at which they are due.</summary>
    public long ExecutionTime { get; set; }

    public List<AbstractLogicCommand> Commands { get; internal set; } = null!;

    /// <summary>The logic was catching up at full speed.</summary>
    public bool IsFastExecution { get; set; }
}

public sealed class LogicCurrents : AbstractCurrents;

public sealed class GraphicsCurrents : AbstractCurrents;

/// <summary>Carries one batch of view commands for every tick, also an empty one, from the logic thread to the main thread.</summary>
public sealed class ClientBattleLogicCommandContext : IDisposable
{
    private const int CommandListPoolMaxSize = 8;

    private readonly LogicCurrents m_logic;
    private readonly GraphicsCurrents m_graphics;
    private readonly Queue<LogicCommandsAtTick> m_commands = [];
    private readonly Stack<List<AbstractLogicCommand>> m_commandListPool = [];
    private readonly object m_lockObject = new();

    public ClientBattleLogicCommandContext(int currentTick)
    {
        var tick = currentTick == 0 ? -1 : currentTick;
        m_logic = new() { Tick = tick, Commands = PopPooledCommandList() };
        m_graphics = new() { Tick = tick, Commands = PopPooledCommandList() };
    }

    public LogicCurrents Logic
    {
        get
        {
            VYRDebug.AssertLogicThread();
            return m_logic;
        }
    }

    public GraphicsCurrents Graphics
    {
        get
        {
            VYRDebug.AssertMainThread();
            return m_graphics;
        }
    }

    public void Push()
    {
        var logic = Logic;
        lock (m_lockObject)
        {
            m_commands.Enqueue(new(logic.Tick, logic.ExecutionTime, logic.Commands, logic.IsFastExecution));
            logic.Commands = PopPooledCommandList();
        }
    }

    /// <summary>Takes the oldest batch if it is due at that time. All commands of the one before have to be done.</summary>
    public bool Pop(long time)
    {
        var graphics = Graphics;
        lock (m_lockObject)
        {
            if (!m_commands.TryPeek(out var next) || next.ExecutionTime > time)
                return false;
            PushPooledCommandList(graphics.Commands);
            (graphics.Tick, graphics.ExecutionTime, graphics.Commands, graphics.IsFastExecution) = m_commands.Dequeue();
            return true;
        }
    }

    public void Dispose()
    {
        lock (m_lockObject)
        {
            m_commands.Clear();
            m_commandListPool.Clear();
        }
    }

    private List<AbstractLogicCommand> PopPooledCommandList() => m_commandListPool.TryPop(out var list) ? list : new(256);

    private void PushPooledCommandList(List<AbstractLogicCommand> commands)
    {
        SCDebug.Assert(commands.Count == 0);
        if (m_commandListPool.Count < CommandListPoolMaxSize)
            m_commandListPool.Push(commands);
    }

    private readonly record struct LogicCommandsAtTick(int Tick, long ExecutionTime, List<AbstractLogicCommand> Commands, bool IsFastExecution);
}
