/*
 * Collects how often and how long named, nested sections run, and prints the result as a table.
 * Begin finds or makes the sample for a name below the section that is open, pushes it on a stack
 * and stores its start time; End pops it and adds the elapsed time. The samples so form a tree,
 * which ToString walks first for the width of the name column and then for the rows. Calls of
 * Begin and End must come in pairs, the innermost section ending first.
 */
using System.Text;
using com.stonecrow.common.utils;

namespace com.stonecrow.common.logging;

/// <summary>
/// Measures nested sections of one thread. A name counts for itself at every place of the nesting;
/// the text form is a table, the longest sections first.
/// </summary>
public class SCProfiler
{
    private readonly SCProfilerSamples m_rootSamples = new();
    /// <summary>
    /// The open sections, the innermost on top. Each is a child of the one beneath it, so no sample
    /// lies here twice and its start time is not overwritten, even when a name is nested in itself.
    /// </summary>
    private readonly Stack<SCProfilerSample> m_sampleHierarhy = new(8);

    public bool IsEmpty => m_rootSamples.Samples.Count == 0;

    public void Begin(string name)
    {
        var level = m_sampleHierarhy.TryPeek(out var open) ? open.Samples : m_rootSamples;
        var sample = level.GetSample(name);
        m_sampleHierarhy.Push(sample);
        // The clock is read last here and first in End, so the lookup of a section does not count
        // as its own time.
        sample.CurrentTime = Utils.GetNanoTicks();
    }

    public void End()
    {
        var now = Utils.GetNanoTicks();
        var sample = m_sampleHierarhy.Pop();
        sample.Add(now - sample.CurrentTime);
    }

    public override string ToString()
    {
        // Times are added only in End, so a section still open would show too little.
        if (m_sampleHierarhy.Count > 0)
            throw new InvalidOperationException("Number Begin method calls does not match the number End method calls");
        if (IsEmpty)
            return "There is no profile samples";

        var width = 0;
        var total = 0L;
        foreach (var sample in m_rootSamples.Samples)
        {
            width = GetMaxSampleNameWidth(sample, 0, width);
            // Only the outermost sections are summed, since their time already holds that of the
            // nested ones.
            total += sample.TotalTime;
        }
        var text = new StringBuilder();
        text.AppendFormat("{0,-" + width + "} {1,6} {2,8} {3,9} {4,9} {5,9}", "Owerview", "Total", "Calls", "Time ms", "Avg ms", "Max ms").Append('\n');
        foreach (var sample in GetSortedSamples(m_rootSamples.Samples))
            SampleToString(text, sample, 0, width, total);
        return text.ToString();
    }

    internal SCProfilerSamples RootSamples => m_rootSamples;

    /// <summary>
    /// The sort is stable, so sections of equal time keep the order of their first begin.
    /// </summary>
    private static ICollection<SCProfilerSample> GetSortedSamples(ICollection<SCProfilerSample> samples) =>
        samples.Count < 2 ? samples : samples.OrderByDescending(sample => sample.TotalTime).ToList();

    private static int GetMaxSampleNameWidth(SCProfilerSample sample, int indent, int width)
    {
        // A section "inner" directly below a root section needs 2 + 5 = 7 columns.
        width = Math.Max(width, indent + sample.Name.Length);
        foreach (var child in sample.Samples.Samples)
            width = GetMaxSampleNameWidth(child, indent + 2, width);
        return width;
    }

    private static void SampleToString(StringBuilder text, SCProfilerSample sample, int indent, int width, long total)
    {
        // Indent and padded name together fill the width, which keeps the figures in line: at
        // width 10, a row indented by 2 pads its name to 8.
        text.Append(' ', indent).AppendFormat(
            "{0,-" + (width - indent) + "} {1,5:0.0}% {2,8} {3,9:0.00} {4,9:0.00} {5,9:0.00}",
            sample.Name,
            sample.TotalTime * 100f / total,
            sample.Count,
            TickToMSec(sample.TotalTime),
            TickToMSec((float)sample.TotalTime / sample.Count),
            TickToMSec(sample.MaxTime)).Append('\n');
        foreach (var child in GetSortedSamples(sample.Samples.Samples))
            SampleToString(text, child, indent + 2, width, total);
    }

    private static float TickToMSec(float ticks) => ticks / Utils.DateTimeTicksPerMillisecond;

    /// <summary>The sections of one level, by name and in the order of their first begin.</summary>
    public class SCProfilerSamples
    {
        private OrderedDictionary<string, SCProfilerSample> m_samples;

        public ICollection<SCProfilerSample> Samples => m_samples == null ? [] : m_samples.Values;

        public SCProfilerSample GetSample(string name)
        {
            // Made at the first lookup, so a section without nested ones needs no dictionary.
            m_samples ??= new(8);
            if (!m_samples.TryGetValue(name, out var sample))
                m_samples.Add(name, sample = new SCProfilerSample(name));
            return sample;
        }
    }

    /// <summary>One section at one place of the nesting. Times are ticks of the steady clock.</summary>
    public class SCProfilerSample(string name)
    {
        private SCProfilerSamples m_samples;

        public string Name => name;

        public int Count { get; set; }

        public long TotalTime { get; set; }

        public long MaxTime { get; set; }

        public long CurrentTime { get; set; }

        public SCProfilerSamples Samples => m_samples ??= new();

        internal void Add(long time)
        {
            Count++;
            TotalTime += time;
            MaxTime = Math.Max(MaxTime, time);
        }
    }
}
