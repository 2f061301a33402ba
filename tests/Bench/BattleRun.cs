/*
 * Runs a battle tick by tick and sums up the time and memory that the ticks took. The constructor
 * initialises the battle, each Tick adds one time and its allocated bytes, and Report reads both
 * at the end. Report needs at least one Tick before it, since the average of no times throws.
 */
using System.Diagnostics;
using com.stonecrow.vyr.entities.battle;

namespace Bench;

/// <summary>Steps one battle and keeps what each tick cost.</summary>
internal sealed class BattleRun
{
    private readonly List<double> times = [];
    private readonly Battle battle;
    private long bytes;

    public BattleRun(Battle battle)
    {
        this.battle = battle;
        battle.init();
    }

    public void Tick()
    {
        // The memory reading encloses the time reading, so growth of the list of times counts as
        // well. Allocations on other threads are left out.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        BattleAct.process(battle);
        times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
    }

    public Dictionary<string, object> Report()
    {
        var sorted = times.Order().ToArray();
        return new()
        {
            ["ticks"] = sorted.Length,
            ["ms"] = new Dictionary<string, double>
            {
                ["mean"] = Math.Round(sorted.Average(), 4),
                ["p50"] = At(0.5),
                ["p95"] = At(0.95),
                ["p99"] = At(0.99),
                ["max"] = At(1),
            },
            ["bytesPerTick"] = bytes / sorted.Length,
            ["digest"] = $"{battle.CrcLast?.CrcEconomic:x8}{battle.CrcLast?.CrcTactic:x8}",
        };

        // The index is cut down, not interpolated: for 6000 ticks, p95 is (int)(0.95 * 5999) =
        // 5699 in the sorted times.
        double At(double part) => Math.Round(sorted[(int)(part * (sorted.Length - 1))], 4);
    }
}
