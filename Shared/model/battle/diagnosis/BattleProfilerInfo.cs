namespace com.stonecrow.vyr.entities.battle;

/// <summary>The totals of one named stage, in the unit of the profiler's clock.</summary>
public sealed class BattleProfilerInfo
{
    public int Count { get; set; }
    public long CurrTime { get; set; }
    public string FuncName { get; set; }
    public long TotalTime { get; set; }
}
