using com.stonecrow.common.logging;
using com.stonecrow.extensions;

[Collection("engine")]
public class WebRequestTests
{
    [Fact]
    public void A_call_that_takes_too_long_is_logged()
    {
        var errors = new Errors();
        SCDebug.SetInstance(errors);
        var stopwatch = WWWExtensions.StopwatchStart();
        System.Threading.Thread.Sleep(20);
        stopwatch.StopAndTimeCheck("isDone", 10_000);
        Assert.Empty(errors.Lines);
        stopwatch.StopAndTimeCheck("isDone", 5);
        SCDebug.SetInstance(new ConsoleDebug());
        Assert.StartsWith("WWW method executed too long (class=WWW, methodName=isDone, executionTime=", Assert.Single(errors.Lines));
    }

    private sealed class Errors : AbstractDebug
    {
        public readonly List<string> Lines = [];

        public override void Log(DebugLevel level, string message, string messageShort, ClientEventPairList? parameters, object? context, string currentMethod, DebugOptions options) =>
            Lines.Add(message);
    }
}
