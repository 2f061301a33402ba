namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>Ignores every event of the battle, and keeps the idle view commands by their class.</summary>
public class EmptyCommandAdd : CommandAdd, IDisposable
{
    /// <summary>Its own lock: commands are taken on the logic thread and come back on the main thread.</summary>
    protected readonly Dictionary<Type, Stack<AbstractLogicCommand>> m_commandPool = new(112);

    /// <summary>The view runs the commands of a tick in the order of these calls.</summary>
    public static void AddCommand(AbstractLogicCommand command) => ClientBattleContext.LogicCommandContext.Logic.Commands.Add(command);

    public T CreateCommand<T>() where T : AbstractLogicCommand, new()
    {
        T command;
        lock (m_commandPool)
        {
            var stack = m_commandPool.GetValueOrDefault(typeof(T));
            command = stack is { Count: > 0 } ? (T)stack.Pop() : new T { StackCommands = stack };
        }
        command.Create();
        return command;
    }

    public virtual void ReleaseCommands(List<AbstractLogicCommand> releaseCommands)
    {
    }

    public void Dispose()
    {
        lock (m_commandPool)
            m_commandPool.Clear();
    }
}
