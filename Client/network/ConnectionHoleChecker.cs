namespace com.stonecrow.common.network;

/// <summary>
/// Watches in a battle between players whether the server hands the player's orders back. It rests,
/// waits for the next order, and restores the session when that order doesn't come back in time. The
/// scene of the battle tells it what happens; ticks are those of the battle.
/// </summary>
public sealed class ConnectionHoleChecker
{
    public const int MaxWaitingTime = 50;
    public const int SleepingTime = 75;

    private readonly Action<Action> restoreSession;
    private State currentWorkerState;
    private int sleepTick;
    private int waitingTick;
    private int lastClientTick;
    private int currentTick;

    /// <param name="restoreSession">Starts to restore the battle's session and calls back when that is done.</param>
    public ConnectionHoleChecker(Action<Action> restoreSession, int tick)
    {
        this.restoreSession = restoreSession;
        currentTick = tick;
        Sleep();
    }

    private enum State
    {
        Disabled = 0,
        Sleeping = 1,
        WaitingForClientRequest = 2,
        WaitingForServerResponse = 3,
    }

    /// <summary>Once a frame.</summary>
    public void Update(int tick)
    {
        currentTick = tick;
        if (currentWorkerState == State.WaitingForServerResponse && tick - waitingTick > MaxWaitingTime)
        {
            currentWorkerState = State.Disabled;
            restoreSession(Sleep);
        }
        else if (currentWorkerState == State.Sleeping && tick - sleepTick > SleepingTime)
        {
            currentWorkerState = State.WaitingForClientRequest;
            SCDebug.Debug("Waiting For Client Request");
        }
    }

    public void OnAICommandSended(AIComm order)
    {
        if (currentWorkerState != State.WaitingForClientRequest)
            return;
        lastClientTick = order.GraphicsTick;
        waitingTick = currentTick;
        currentWorkerState = State.WaitingForServerResponse;
    }

    /// <param name="orders">The orders of a command interval, or null when it has none.</param>
    public void OnIntervalReceived(List<AIComm>? orders)
    {
        if (currentWorkerState == State.WaitingForServerResponse && CheckCommands(orders))
            Sleep();
    }

    private bool CheckCommands(List<AIComm>? orders)
    {
        if (orders == null)
            return false;
        foreach (var order in orders)
        {
            if (order.GraphicsTick == lastClientTick)
                return true;
        }
        return false;
    }

    private void Sleep()
    {
        currentWorkerState = State.Sleeping;
        sleepTick = currentTick;
    }
}
