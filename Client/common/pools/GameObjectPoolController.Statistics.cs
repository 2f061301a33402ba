/*
 * Measures the work of the pools and reports it as text. The controller wraps its steps in Measure
 * and raises the counters; Statistics and UsageStatistics only read these and the figures of the
 * pools. Dispose empties the pools and zeroes the counters, so both reports have to be read before
 * it.
 */
using System.Diagnostics;
using System.Text;

namespace com.stonecrow.common.objectpool;

// What the pools were used for, and where their time went.
public partial class GameObjectPoolController
{
    /// <summary>
    /// m_stopwatchForInstantiate and m_stopwatchForDestroy time whole operations; the others time
    /// steps inside them and are reported as shares. The shares overlap: Reusable stopwatches
    /// ending in 1 cover the search for components and the calls to them, those ending in 2 the
    /// search alone.
    /// </summary>
    private readonly PoolStopwatch m_stopwatchForInstantiate = new(), m_stopwatchForDestroy = new(), m_stopwatchPreload = new(),
        m_stopwatchReparentForInstantiate = new(), m_stopwatchReparentForDestroy = new(),
        m_stopwatchRenameForInstantiate = new(), m_stopwatchRenameForDestroy = new(),
        m_stopwatchReusableForInstantiate1 = new(), m_stopwatchReusableForInstantiate2 = new(),
        m_stopwatchReusableForDestroy1 = new(), m_stopwatchReusableForDestroy2 = new(),
        m_stopwatchCollectionForInstantiate = new(), m_stopwatchCollectionForDestroy = new(),
        m_stopwatchEmberInstantiate = new(), m_stopwatchEmberDestroy = new();

    /// <summary>
    /// The first two count requests, including those refused by a limit, and accepted returns. The
    /// Ember pair counts attempts to clone, for preloading too, and erased instances.
    /// </summary>
    private int m_instantiateCount, m_destroyCount, m_emberInstantiateCount, m_emberDestroyCount;

    /// <summary>A table with tabs. It marks the templates that needed more instances than they preload.</summary>
    public string Statistics
    {
        get
        {
            var text = new StringBuilder(6000);
            AppendTimes(text);
            text.AppendLine($"InstantiateCount\t{m_instantiateCount}\t\tDestroyCount\t{m_destroyCount}\t\t");
            text.AppendLine($"EmberInstantiateCount\t{m_emberInstantiateCount}\t\tEmberDestroyCount\t{m_emberDestroyCount}\t\t");
            text.AppendLine();
            text.AppendLine("Prefab name\tInstance count\tPool size\tMax used instance count\tPreload count\tInstantiate count");
            // "Pool size" is the number idle now, not the limit. The mark stands in a seventh
            // column without a heading: 12 used at most with 10 preloaded is marked, 10 with 10 is
            // not.
            foreach (var pool in m_pools.Values)
                text.AppendLine($"{pool.Prefab.Name}\t{pool.InstanceCount}\t{pool.Pool.Count}\t{pool.MaxUsedInstanceCount}\t{pool.PreloadCount}\t" +
                    $"{pool.InstantiateCount}\t{(pool.MaxUsedInstanceCount > pool.PreloadCount ? " <<<<<" : "")}");
            return text.ToString();
        }
    }

    /// <summary>The most live instances that each template had, by its name.</summary>
    public Dictionary<string, int> UsageStatistics
    {
        get
        {
            var usage = new Dictionary<string, int>(m_pools.Count);
            SCDebug.Info("-------pool count = " + m_pools.Count);
            foreach (var pool in m_pools.Values)
            {
                // Pools are keyed by template but the result by name, and two templates can share
                // one. An "Orb" with 5 followed by another "Orb" with 3 gives "Orb" = 5 and
                // "Orb_repool" = 3.
                if (usage.TryAdd(pool.Prefab.Name, pool.MaxUsedInstanceCount))
                    continue;
                SCDebug.Info($"----usageStatistics ContainsKey---- {pool.Prefab.Name} = {pool.MaxUsedInstanceCount}");
                usage[pool.Prefab.Name + "_repool"] = pool.MaxUsedInstanceCount;
            }
            return usage;
        }
    }

    /// <summary>
    /// 250 ticks of 1000 give "25 %". The division is in floating point, so a whole of zero ticks
    /// yields a text such as NaN instead of an exception.
    /// </summary>
    private static string PercentFmt(PoolStopwatch part, PoolStopwatch whole) => $"{part.TotalElapsedTicks * 100f / whole.TotalElapsedTicks:F0} %";

    private void AppendTimes(StringBuilder text)
    {
        text.AppendLine(Total("Instantiate", m_stopwatchForInstantiate) + Total("Destroy", m_stopwatchForDestroy));
        text.AppendLine(Share("Preload", m_stopwatchPreload, m_stopwatchForInstantiate));
        Pair("ReusInst1", m_stopwatchReusableForInstantiate1, "ReusDestroy1", m_stopwatchReusableForDestroy1);
        Pair("ReusInst2", m_stopwatchReusableForInstantiate2, "ReusDestroy2", m_stopwatchReusableForDestroy2);
        Pair("ReparentInst", m_stopwatchReparentForInstantiate, "ReparentDestroy", m_stopwatchReparentForDestroy);
        Pair("RenameInst", m_stopwatchRenameForInstantiate, "RenameDestroy", m_stopwatchRenameForDestroy);
        Pair("CollectionInst", m_stopwatchCollectionForInstantiate, "CollectionDestroy", m_stopwatchCollectionForDestroy);
        Pair("EmberInstantiate", m_stopwatchEmberInstantiate, "EmberDestroy", m_stopwatchEmberDestroy);

        static string Total(string label, PoolStopwatch time) => $"{label}\t{time.TotalElapsedTicks}\t{time.ElapsedMillisec} ms\t";

        static string Share(string label, PoolStopwatch part, PoolStopwatch whole) => $"{label}\t{part.TotalElapsedTicks}\t{PercentFmt(part, whole)}\t";

        void Pair(string outLabel, PoolStopwatch handOut, string backLabel, PoolStopwatch giveBack) =>
            text.AppendLine(Share(outLabel, handOut, m_stopwatchForInstantiate) + Share(backLabel, giveBack, m_stopwatchForDestroy));
    }

    /// <summary>Adds up the times of all that it measures.</summary>
    private sealed class PoolStopwatch : Stopwatch
    {
        /// <summary>
        /// Units of 100 nanoseconds, unlike Stopwatch.ElapsedTicks, whose unit depends on the
        /// timer.
        /// </summary>
        public long TotalElapsedTicks => Elapsed.Ticks;
        public long ElapsedMillisec => ElapsedMilliseconds;

        /// <summary>
        /// Start continues from the time already collected. Used with "using", the result stops the
        /// watch on early returns and exceptions too.
        /// </summary>
        public Timing Measure()
        {
            Start();
            return new Timing(this);
        }

        public readonly struct Timing(Stopwatch stopwatch) : IDisposable
        {
            public void Dispose() => stopwatch.Stop();
        }
    }
}
