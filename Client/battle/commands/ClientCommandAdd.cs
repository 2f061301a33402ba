/*
 * Reports to the server and takes used commands back, while the hooks in the other parts of the
 * class send commands to the view. Checksums and verifications go through Report as orders stamped
 * with tick and side. A command makes a circle: CreateCommand pops it from m_commandPool, Send
 * queues it, and ReleaseCommands destroys it and pushes it back. The pool is shared by two
 * threads, so it is touched under its lock.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>Turns the events of the battle into view commands. The hooks of a family stand in a file beside its commands.</summary>
public sealed partial class ClientCommandAdd : EmptyCommandAdd
{
    /// <summary>Each of them holds a grid as large as the map.</summary>
    private const int IdleFogCommandsMax = 2;

    public override bool OB => BattleStartModeHelper.IsOB || GlobalVisible;

    public override bool GlobalVisible => ClientBattleContext.GlobalVisible;

    /// <summary>The tick that the model is working on.</summary>
    private static int Tick => ClientBattleContext.Battle.GlobalTick;

    private static bool IsCatchingUp => ClientBattleContext.LogicCommandContext.Logic.IsFastExecution;

    private static bool IsServerListening => BattleStartModeHelper.IsWithServer && !ClientBattleContext.IsBattleFinished;

    public override void addCommandCRCInfo(CRCInfo info)
    {
        if (IsServerListening)
            Report(new AICommCRCAnswer { CrcInfo = info });
    }

    public override void addCommandVerify(BattleVerify verify)
    {
        // A resumption tick other than -1 holds verifications back, though not checksums.
        if (IsServerListening && ClientBattleContext.ResumptionTick == -1)
            Report(new AICommVerify { Verify = verify });
    }

    public override void ReleaseCommands(List<AbstractLogicCommand> releaseCommands)
    {
        foreach (var command in releaseCommands)
        {
            // Caught one by one, so that a failing Destroy doesn't keep the other commands from
            // the pool.
            try
            {
                command.Destroy();
            }
            catch (Exception error)
            {
                SCDebug.Exception(error);
            }
        }
        lock (m_commandPool)
        {
            // A command made before its class had a stack carries null; its first return finds or
            // creates the stack and remembers it.
            foreach (var command in releaseCommands)
                (command.StackCommands ??= GetStack(command.GetType())).Push(command);
            LimitCommandPool(typeof(LCAllianceFogChanged), IdleFogCommandsMax);
        }
    }

    private static void Report(AIComm order)
    {
        try
        {
            order.SenderTick = Tick;
            order.SideId = ClientBattleContext.OwnSide.Id;
            AICommandHelper.SendCommand(order);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    /// <summary>
    /// The caller must hold the pool's lock.
    /// </summary>
    private Stack<AbstractLogicCommand> GetStack(Type type)
    {
        if (!m_commandPool.TryGetValue(type, out var stack))
            m_commandPool.Add(type, stack = new());
        return stack;
    }

    private void LimitCommandPool(Type type, int limit)
    {
        // With a limit of 2, a stack of 5 loses 3, which are left to the garbage collector.
        if (m_commandPool.TryGetValue(type, out var stack))
            while (stack.Count > limit)
                stack.Pop();
    }
}
