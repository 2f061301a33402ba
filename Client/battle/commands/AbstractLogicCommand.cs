namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>
/// One event of the battle on its way to the view. Its <c>Initiate</c> copies what is needed on the logic thread, where no
/// object of the engine may be touched; <see cref="Execute"/> shows it on the main thread when its tick is due.
/// Commands are used again and again, so <c>Initiate</c> writes every field that <see cref="Create"/> doesn't.
/// </summary>
public abstract class AbstractLogicCommand : IReusable
{
    /// <summary>Where the idle commands of its class lie.</summary>
    public Stack<AbstractLogicCommand>? StackCommands { get; set; }

    /// <summary>It waits until the other commands of its tick have had their first turn.</summary>
    public bool IsExecutionSingleAndLast { get; set; }

    protected static BattleScreen Screen => ClientBattleContext.Screen;

    protected static GUIBattle2D Panels => Screen.GUIBattleDispatcher.GUI2D;

    public virtual void Create()
    {
    }

    /// <summary>Drops what would keep objects of the model or the view alive.</summary>
    public virtual void Destroy()
    {
    }

    /// <summary>Runs once a frame with the elapsed part of its tick, until it answers true or has been given 1.</summary>
    public abstract bool Execute(float deltaTime);

    public string GetCommandName() => GetType().Name is ['L', 'C', .. var name] ? name : GetType().Name;

    protected static ClientBattleSide GetSide(int id) => ClientBattleContext.Sides.GetValueEx(id);

    protected static bool IsOwnSide(int id) => ClientBattleContext.OwnSide.Id == id;

    protected void PrintInitiateDebug() =>
        SCDebug.DebugFmt("SendLogicCommand [name={0}, tick={1}]", GetCommandName(), ClientBattleContext.Battle.GlobalTick);

    protected void PrintInitiateDebug(string format, params ReadOnlySpan<object?> args) =>
        SCDebug.DebugFmt("SendLogicCommand [name={0}, tick={1}]: {2}", GetCommandName(), ClientBattleContext.Battle.GlobalTick, string.Format(format, args));

    protected void PrintExecuteDebug(EngineObject? context, float deltaTime) =>
        SCDebug.DebugContext($"ExecuteLogicCommand [name={GetCommandName()}, tick={ClientBattleContext.CurrentTick}, deltaTime={deltaTime}]", context);

    protected void PrintExecuteDebug(EngineObject? context, float deltaTime, string format, params ReadOnlySpan<object?> args) =>
        SCDebug.DebugContext(
            $"ExecuteLogicCommand [name={GetCommandName()}, tick={ClientBattleContext.CurrentTick}, deltaTime={deltaTime}]: {string.Format(format, args)}", context);
}

/// <summary>A command that is done in one step.</summary>
public abstract class InstantCommand : AbstractLogicCommand
{
    public sealed override bool Execute(float deltaTime)
    {
        Apply();
        return true;
    }

    protected abstract void Apply();
}

/// <summary>A command that is done in one step, after the others of its tick.</summary>
public abstract class LastCommand : InstantCommand
{
    public override void Create() => IsExecutionSingleAndLast = true;
}

/// <summary>A command can't apply itself.</summary>
public class LogicCommandException : SCException
{
    public LogicCommandException(string message) : base(message)
    {
    }

    public LogicCommandException(string message, ClientEventPairList parameters) : base(message, parameters)
    {
    }

    public LogicCommandException(string message, string shortMessage) : base(message, shortMessage)
    {
    }

    public LogicCommandException(string message, Exception inner) : base(message, inner)
    {
    }
}
