/*
 * Gives the battle's profiler a clock in milliseconds, and offers a silent variant whose begin and
 * end calls do nothing, so that callers need not change when nothing is measured.
 */
namespace com.stonecrow.vyr.scenes.battle.utils;

public sealed class ClientBattleProfiler : BattleProfiler
{
    public override long currTime() => Utils.GetMilliTicks();

    public override string ToString() => Statistics;
}

/// <summary>Records nothing.</summary>
public sealed class ClientBattleProfilerEmpty : BattleProfiler
{
    public override string Statistics => "";

    public override long currTime() => Utils.GetMilliTicks();

    public override void beginMethod(string name)
    {
    }

    public override void endMethod(string name)
    {
    }
}
