/*
 * Checks the nested section profiler and the stopwatch that adds up several periods. Real
 * durations vary, so the profiler test records sections first and then overwrites their times to
 * get an exact report. The stopwatch test compares the watch with its own return values and with a
 * second clock.
 */
using System.Diagnostics;
using System.Threading;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;

public class ProfilerTests
{
    [Fact]
    public void Reports_sections_by_their_place()
    {
        var profiler = new SCProfiler();
        Assert.Equal("There is no profile samples", profiler.ToString());
        profiler.Begin("x");
        profiler.Begin("longname");
        profiler.End();
        // A report is refused while a section is still open; here "x" has not ended.
        Assert.Throws<InvalidOperationException>(() => profiler.ToString());
        profiler.End();
        profiler.Begin("longname");
        profiler.End();
        Assert.Throws<InvalidOperationException>(profiler.End);

        // Times are in units of 10,000 to a millisecond, so 90,000 prints as 9.00, with an average
        // of 3.00 over 3 calls. Percentages are shares of all root sections together: 90,000 of
        // 100,000.
        var x = profiler.RootSamples.GetSample("x");
        (x.TotalTime, x.MaxTime, x.Count) = (90_000, 50_000, 3);
        x.Samples.GetSample("longname").TotalTime = 30_000;
        profiler.RootSamples.GetSample("longname").TotalTime = 10_000;
        var lines = profiler.ToString().Split('\n');
        Assert.Equal("Owerview    Total    Calls   Time ms    Avg ms    Max ms", lines[0]);
        Assert.Equal("x           90.0%        3      9.00      3.00      5.00", lines[1]);
        // Only the start is compared, because the maximum is still the measured one.
        Assert.StartsWith("  longname  30.0%        1      3.00", lines[2]);
        Assert.StartsWith("longname    10.0%        1      1.00", lines[3]);
    }

    [Fact]
    public void A_stopwatch_counts_its_periods()
    {
        var whole = Stopwatch.StartNew();
        var watch = new SCStopwatch();
        Assert.Equal(0, watch.Stop());
        watch.Start();
        // A second Start in a row is accepted and not counted, which is why StartCount ends at 2.
        watch.Start();
        Thread.Sleep(6);
        var first = watch.Stop();
        watch.Start();
        var second = watch.Stop();
        Assert.Equal((2, Math.Max(first, second), first + second), (watch.StartCount, watch.MaxPeriodTicks, watch.TotalElapsedTicks));
        // The lower bound leaves a millisecond of slack under the sleep, and the other clock
        // started earlier, so it bounds the result from above.
        Assert.InRange(watch.ElapsedMillisec, 5, whole.ElapsedMilliseconds);
        watch.Reset();
        Assert.Equal("{elapsedMilliseconds=0, elapsedTicks=0, startCount=0, maxPeriodTicks=0}", watch.ToString());
    }
}
