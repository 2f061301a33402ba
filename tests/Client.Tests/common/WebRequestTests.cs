/*
 * Checks that a stopwatch logs an error only when the time passed exceeds the given limit: after a
 * sleep of 20 ms, int.MaxValue logs nothing and 5 logs one entry.
 */
using com.stonecrow.common.logging;
using com.stonecrow.extensions;

[Collection("engine")]
public class WebRequestTests
{
    [Fact]
    public void A_call_that_takes_too_long_is_logged()
    {
        using var log = new LogCapture(DebugLevel.Error);
        var stopwatch = WWWExtensions.StopwatchStart();
        System.Threading.Thread.Sleep(20);
        stopwatch.StopAndTimeCheck("isDone", int.MaxValue);
        Assert.Empty(log.Entries);
        stopwatch.StopAndTimeCheck("isDone", 5);
        Assert.StartsWith("WWW method executed too long (class=WWW, methodName=isDone, executionTime=", Assert.Single(log.Entries).Message);
    }
}
