namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>Which tick is shown, and how far into it the view is.</summary>
public static class BattleTimeUtils
{
    /// <summary>From here on a tick counts as over, so that its commands are done before the next is due.</summary>
    private const float AlmostOver = 0.9f;

    private static bool m_suppressError;

    public static long Time { get; private set; }

    public static long TimeAtStartTick { get; private set; }

    public static int Tick { get; private set; }

    /// <summary>The elapsed part of the tick.</summary>
    public static float DeltaTime { get; private set; }

    public static float TickTime => Tick + DeltaTime;

    public static void UpdateTime()
    {
        var shown = ClientBattleContext.LogicCommandContext.Graphics;
        (Time, TimeAtStartTick, Tick) = (Utils.GetMilliTicks(), shown.ExecutionTime, shown.Tick);
        var part = shown.IsFastExecution ? 1 : (float)(Time - TimeAtStartTick) / LogicThread.ProcessLogicTimeout;
        if (part < 0 && !m_suppressError)
        {
            m_suppressError = true;
            SCDebug.Error($"BattleTimeUtils.UpdateTime()::deltaTime={part} < 0 (nowTime={Time}, executionTime={TimeAtStartTick}, currentTick={Tick})",
                "BattleTimeUtils.UpdateTime()::deltaTime < 0");
        }
        DeltaTime = part > AlmostOver ? 1 : Math.Max(part, 0);
    }

    /// <summary>0 at the first tick, 1 at the second.</summary>
    public static float CalcDeltaTimeUnclamped(int startTick, int finishTick) => (TickTime - startTick) / (finishTick - startTick);

    public static void Clear() => (Time, TimeAtStartTick, Tick, DeltaTime, m_suppressError) = (0, 0, 0, 0, false);
}
