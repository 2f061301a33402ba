/*
 * Checks the static logging front end: the texts it builds, the method it names, the parameters it
 * collects, the cost of disabled levels and the assertions. Most tests install a LogCapture, make
 * one call and inspect the stored entry. The sink is shared by the process, so a test class that
 * installs one has to join the "log" collection defined here. The error used throughout is really
 * thrown once, because the method name of an entry can come from its stack trace.
 */
using System.Runtime.CompilerServices;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.entities;

/// <summary>The sink is one for the whole process, so everything that replaces it runs one after another.</summary>
[CollectionDefinition("log", DisableParallelization = true)]
public class LogCollection;

[Collection("log")]
public class SCDebugTests
{
    private static readonly Exception error = Raise();

    /// <summary>
    /// Builds a new list on each access, since logging an exception can add pairs to the list it is
    /// given.
    /// </summary>
    private static ClientEventPairList Pairs => new(1) { { CEParamNameS.Url, "x" }, { CEParamNameI.Attempt, 2 } };

    /// <summary>
    /// Levels below Error leave the short text empty. From Error up it is the given short text, or
    /// else the message itself, without parameters. Parameters follow the message in brackets, an
    /// empty list adds nothing, and an exception follows " :&gt; ". Without a short text, an
    /// exception contributes its class name and its own short message.
    /// </summary>
    public static TheoryData<Action, DebugLevel, string, string> Entries => new()
    {
        { () => SCDebug.Debug("M"), DebugLevel.Debug, "M", "" },
        { () => SCDebug.Config("M"), DebugLevel.Config, "M", "" },
        { () => SCDebug.InfoFmt("{0}-{1}", 1, "b"), DebugLevel.Info, "1-b", "" },
        { () => SCDebug.Warning("M", Pairs), DebugLevel.Warning, "M (url=x, attempt=2)", "" },
        { () => SCDebug.Warning("M", new ClientEventPairList()), DebugLevel.Warning, "M", "" },
        { () => SCDebug.Warning("M", Pairs, error), DebugLevel.Warning, "M (url=x, attempt=2) :> " + error, "" },
        { () => SCDebug.Error("S"), DebugLevel.Error, "S", "S" },
        { () => SCDebug.Error("M", "S"), DebugLevel.Error, "M", "S" },
        { () => SCDebug.ErrorFmt("{0}!", 1), DebugLevel.Error, "1!", "1!" },
        { () => SCDebug.Exception(error), DebugLevel.Error, error.ToString(), typeof(SCException).FullName + ": short" },
        { () => SCDebug.Exception("M", error), DebugLevel.Error, "M :> " + error, "M :> " + typeof(SCException).FullName + ": short" },
        { () => SCDebug.Exception("M", "S", error), DebugLevel.Error, "M :> " + error, "S" },
        { () => SCDebug.Critical("S", Pairs, DebugOptions.DoNotStore), DebugLevel.Critical, "S (url=x, attempt=2)", "S" },
        { () => SCDebug.Fatal("M"), DebugLevel.Fatal, "M", "M" },
    };

    [Theory, MemberData(nameof(Entries))]
    public void Builds_the_texts_of_an_entry(Action log, DebugLevel level, string message, string messageShort)
    {
        using var capture = new LogCapture();
        log();
        var entry = Assert.Single(capture.Entries);
        Assert.Equal((level, message, messageShort), (entry.Level, entry.Message, entry.Short));
    }

    [Fact]
    public void Names_the_caller_or_the_method_that_raised_the_error()
    {
        using var capture = new LogCapture();
        SCDebug.InfoContext("M", capture);
        Assert.Same(capture, capture.Last.Context);
        Assert.Equal("SCDebugTests.Names_the_caller_or_the_method_that_raised_the_error()", capture.Last.Method);
        SCDebug.ErrorFmt("{0}", 1);
        Assert.Equal("SCDebugTests.Names_the_caller_or_the_method_that_raised_the_error()", capture.Last.Method);
        // For an exception the entry names the method that threw it, not the one that logged it.
        SCDebug.Exception(error);
        Assert.Equal("SCDebugTests.Raise()", capture.Last.Method);
    }

    /// <summary>
    /// Both exceptions carry an id, spelled "id" inside and "Id" outside. Keys are matched without
    /// regard to case and the outer exception is read first, so its "Id" stays and only "Name" is
    /// taken from the inner one.
    /// </summary>
    [Fact]
    public void Adds_the_error_and_the_outermost_parameters_to_the_callers_list()
    {
        var inner = new SCException("inner", new ClientEventPairList { new ClientEventPair("id", "2", 2), new ClientEventPair("Name", "n", 1) });
        var outer = new SCException("outer", new ClientEventPairList { new ClientEventPair("Id", "1", 2) }, inner);
        using var capture = new LogCapture();
        var parameters = new ClientEventPairList();
        SCDebug.Exception("S", parameters, outer);
        // The pairs are added to the caller's own list, not to a copy.
        Assert.Same(parameters, capture.Last.Parameters);
        Assert.Equal(["_ExceptionClass", "_Exception", "Id", "Name"], parameters.Select(pair => pair.Key));
    }

    [Fact]
    public void A_level_that_is_off_costs_nothing()
    {
        using var capture = new LogCapture(DebugLevel.Warning);
        // The first round only warms up, as compiling and first-use setup may allocate. In the
        // second, even one 24-byte object per pass would add up to 24,000 bytes, far above the 200
        // allowed.
        for (var round = 0; round < 2; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 1000; i++)
            {
                SCDebug.Debug("M");
                SCDebug.InfoFmt("{0}", "b");
                SCDebug.Info("M", error);
            }
            if (round > 0)
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200);
        }
        Assert.Empty(capture.Entries);
        Assert.False(SCDebug.IsInfoEnabled);
        Assert.True(SCDebug.IsWarningEnabled);
    }

    /// <summary>
    /// Each row holds a call and the short message it must raise, or null when it must pass. A
    /// formatted assertion keeps its raw template as the short message, and an empty collection
    /// counts as having no null items.
    /// </summary>
    public static TheoryData<Action, string?> Assertions => new()
    {
        { () => SCDebug.Assert(false, "M", "S"), "S" },
        { () => SCDebug.AssertFmt(false, "{0} of {1}", 1, 2), "{0} of {1}" },
        { () => SCDebug.AssertIsNotNull(null, "M"), "M" },
        { () => SCDebug.AssertIsNotNull(new Destroyed(), "M"), "M" },
        { () => SCDebug.AssertIsNull("text", "M"), "M" },
        { () => SCDebug.AssertItemsIsNotNull(null), "Collection is null" },
        { () => SCDebug.AssertItemsIsNotNull(new object?[] { 1, null }), "Item collection is null" },
        { () => SCDebug.Fail("M"), "M" },
        { () => SCDebug.Assert(true), null },
        { () => SCDebug.AssertIsNull(new Destroyed()), null },
        { () => SCDebug.AssertIsNotNull("text"), null },
        { () => SCDebug.AssertItemsIsNotNull(Array.Empty<object>()), null },
    };

    [Theory, MemberData(nameof(Assertions))]
    public void Assertions_raise(Action assertion, string? messageShort)
    {
        // With no message expected, an exception from the call fails the test by itself.
        if (messageShort == null)
        {
            assertion();
            return;
        }
        AssertException? raised = null;
        try
        {
            assertion();
        }
        catch (AssertException error)
        {
            // Caught here, since optimised code may leave no trace of the assertion's own method.
            raised = error;
        }
        Assert.Equal(messageShort, raised?.ShortMessage);
        // The trace has to begin in the test class, so the assertion's own frames must be left out
        // of it.
        Assert.StartsWith("   at SCDebugTests.", raised!.StackTrace);
    }

    [Fact]
    public void A_trace_starts_below_the_logging_and_leaves_out_the_project_folder()
    {
        var trace = EmberDebugHelpers.ExtractStackTrace(0);
        Assert.StartsWith("SCDebugTests:A_trace_starts_below_the_logging_and_leaves_out_the_project_folder() (at tests/Shared.Tests/common/SCDebugTests.cs:",
            trace);
        // Only the first line counts, and the space before its brackets is removed.
        Assert.Equal("Ns.Type:Method(Int32)", EmberDebugHelpers.GetCurrentMethod("Ns.Type:Method (Int32)\nNs.Other:Call ()"));
        Assert.Equal("<unknown>", EmberDebugHelpers.GetCurrentMethod(""));
    }

    /// <summary>
    /// Inlining would remove this method from the stack trace, and a test expects its name there.
    /// The exception is thrown and caught because one that is only created has no trace.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static Exception Raise()
    {
        try
        {
            throw new SCException("long", "short");
        }
        catch (Exception raised)
        {
            return raised;
        }
    }

    /// <summary>
    /// Claims to equal null while being a live reference, so the null assertions must ask Equals
    /// and not just compare references.
    /// </summary>
    private sealed class Destroyed
    {
        public override bool Equals(object? other) => other == null || ReferenceEquals(this, other);

        public override int GetHashCode() => 0;
    }
}
