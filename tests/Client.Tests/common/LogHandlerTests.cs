/*
 * Checks how EmberLogHandler turns lines from SCDebug and EngineLog into printed text and error
 * reports. CreateHandler builds a handler with a Factory that records each report in reports, and
 * a Sender that holds on to the delivery callback; it also copies what the engine log prints into
 * printed. AddStorer adds places where reports are kept until they are delivered. SCDebug,
 * ClientContext and EngineLog are static, so the constructor switches SCDebug to MobileDebug and
 * Dispose puts ConsoleDebug back and clears the tester flag.
 */
using Engine;
using System.Reflection;
using com.stonecrow.common.logging;
using com.stonecrow.ember.logging;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;

[Collection("engine")]
public sealed class LogHandlerTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless();
    private readonly List<(LogKind Kind, string Text)> printed = [];
    private readonly List<Report> reports = [];

    public LogHandlerTests()
    {
        SCDebug.SetInstance(new MobileDebug());
    }

    public void Dispose()
    {
        SCDebug.SetInstance(new ConsoleDebug());
        ClientContext.IsTester = false;
        host.Dispose();
    }

    [Fact]
    public void A_report_holds_the_lines_since_the_one_before()
    {
        var handler = CreateHandler();
        for (var i = 0; i < 5; i++)
            SCDebug.Info("line " + i);
        SCDebug.Error("first", new ClientEventPairList { { CEParamNameI.Attempt, 1 } });
        SCDebug.Error("second");
        for (var i = 0; i < 250; i++)
            handler.PushLogMessage("more");
        SCDebug.Error("third");

        Assert.Equal([(0, 0, 5, 6), (1, 6, 6, 1), (2, 57, 257, 201)], reports.Select(report =>
            (report.ErrorIndex, report.First, report.Last, report.History.Count)));
        Assert.EndsWith("] line 0", reports[0].History[0]);
        // The message carries the arguments in brackets, while the short form leaves them out.
        Assert.Equal("first (attempt=1)", reports[0].Message);
        Assert.Equal("first", reports[0].Short);
        Assert.Equal("Attempt=1", reports[0].Arguments.ToString());
        // Method and trace begin at the code that logged, so the frames of the logging classes
        // have to be skipped.
        Assert.Equal("LogHandlerTests.A_report_holds_the_lines_since_the_one_before()", reports[0].Method);
        Assert.StartsWith("LogHandlerTests:A_report_holds_the_lines_since_the_one_before() (at tests/", reports[0].Trace);
    }

    [Fact]
    public void After_thirty_reports_there_are_no_more()
    {
        var handler = CreateHandler();
        var told = 0;
        handler.OnError += (_, _, _, _, _) => told++;
        for (var i = 0; i < 35; i++)
            SCDebug.Error("again");
        // The last five of the 35 errors reach neither the factory nor the listeners of OnError.
        Assert.Equal((30, 30), (reports.Count, told));
    }

    [Fact]
    public void Players_see_errors_only_but_everything_is_recorded()
    {
        CreateHandler();
        SCDebug.Info("quiet");
        // IsTester is false at this point, so an info is recorded without being printed.
        Assert.Empty(printed);
        ClientContext.IsTester = true;
        SCDebug.Info("loud");
        SCDebug.Error("error");
        Assert.Matches(@"^\[I \d\d:\d\d:\d\d\.\d{3} \d+:\d\d:\d\d\.\d{3}\] loud$", printed[0].Text);
        Assert.All(printed.Skip(1), line => Assert.Equal(LogKind.Error, line.Kind));
        // A printed error is followed by an empty line and its trace, which the info above does
        // not have.
        Assert.Contains("] error\n\nLogHandlerTests:", printed[1].Text);
        // Cuts off the bracketed prefix and the space after it. "quiet" is in the history although
        // it was not printed.
        Assert.Equal(["quiet", "loud", "error"], reports.Single().History.Select(line => line[(line.IndexOf(']') + 2)..]));
    }

    /// <summary>
    /// A piece holds up to 985 characters of the text, and three dots mark each side on which the
    /// text goes on. So 2000 splits into 985, 985 and 30, with dots on one side, both sides and one
    /// side; exactly 985 stays whole.
    /// </summary>
    [Theory]
    [InlineData(2000, new[] { 985 + 3, 985 + 6, 30 + 3 })]
    [InlineData(985, new[] { 985 })]
    public void Long_texts_are_printed_in_pieces(int length, int[] expected) =>
        Assert.Equal(expected, MobileDebug.Split(new string('x', length)).Select(piece => piece.Length));

    [Fact]
    public void Pieces_end_at_line_breaks()
    {
        var line = new string('x', 600);
        // The second line would not fit into 985 characters, so the cut comes at the line break
        // after 600 instead of in the middle of a line. The break at the cut and the one at the
        // very end are dropped.
        Assert.Equal([line + "...", "..." + line + "\ny"], MobileDebug.Split(line + "\n" + line + "\ny\n"));
        var full = new string('x', 985);
        // A break right after a full piece is swallowed too, so the next piece does not begin with
        // an empty line.
        Assert.Equal([full + "...", "...y"], MobileDebug.Split(full + "\ny"));
        ClientContext.IsTester = true;
        CreateHandler();
        SCDebug.Info(line + "\n" + line);
        // Takes six characters from three before the bracket: the piece number, then the first
        // character of the text, which in the second piece is one of the dots.
        Assert.Equal(["1/2] x", "2/2] ."], printed.Select(entry => entry.Text[(entry.Text.IndexOf(']') - 3)..][..6]));
    }

    [Fact]
    public void Lines_of_the_engine_are_recorded_once()
    {
        ClientContext.IsTester = true;
        CreateHandler();
        // MobileDebug prints through the engine log, which the handler also listens to, so its own
        // line must not come back as a second entry.
        SCDebug.Warning("own");
        EngineLog.Write(LogKind.Warning, "GLSL: unsupported array parameter");
        EngineLog.Write(LogKind.Error, "GLSL: unsupported ARRAY parameter 7");
        EngineLog.Write(LogKind.Error, "inflate error: invalid block type 9");
        EngineLog.Exception(new InvalidOperationException("boom"));

        // Neither GLSL line makes a report, not even the one at Error level. The short form of the
        // inflate error stops at the colon, while that of an exception keeps both type and
        // message.
        Assert.Equal(["Inflate Error", "InvalidOperationException: boom"], reports.Select(report => report.Short));
        // Four lines were written up to the inflate error, its own included, and three of them are
        // in the history.
        Assert.Equal(3, reports[0].History.Count);
        Assert.All(reports, report => Assert.Equal(DebugLevel.Error, report.Level));
        Assert.StartsWith("LogHandlerTests.Lines_of_the_engine_are_recorded_once()", reports[0].Method);
    }

    [Fact]
    public void A_report_reaches_everyone_and_is_forgotten_once_delivered()
    {
        var handler = CreateHandler();
        // The broken storer comes first, so the test shows that its exception does not keep the
        // report from the next storer. The exception is reported in turn, as reports[1].
        AddStorer(handler, isBroken: true);
        var storer = AddStorer(handler);
        handler.InfoCollector = new Collector();
        SCDebug.Error("kept");
        // The context is gathered from the factory first and from the InfoCollector after it.
        Assert.Equal("Factory='f', Thread='t'", reports[0].Context.ToString());
        Assert.Contains(reports[0], storer.Kept);
        Assert.Equal("InvalidOperationException: disk", reports[1].Message);

        var sender = handler.SceneObject.GetComponent<Sender>()!;
        // Plays the sender's part once delivery has succeeded. The callback acts on the report it
        // is handed, and the storers then drop that one.
        sender.Delivered!(reports[0]);
        Assert.DoesNotContain(reports[0], storer.Kept);
        // The option keeps the report out of the storers, but the factory still creates it.
        SCDebug.Critical("unstored", DebugOptions.DoNotStore);
        Assert.DoesNotContain(reports[^1], storer.Kept);
    }

    [Fact]
    public void Only_the_first_handler_lives_and_clears_its_place_at_the_end()
    {
        var handler = CreateHandler();
        var second = new SceneObject("second", typeof(EmberLogHandler));
        host.Step();
        // SceneObject counts as equal to null once it is destroyed, although the variable still
        // holds a reference. Assert.Null below looks at the reference itself, so Instance must
        // really be cleared.
        Assert.True(second == null);
        Assert.Same(handler, EmberLogHandler.Instance);
        SceneObject.Destroy(handler.SceneObject);
        host.Step();
        Assert.Null(EmberLogHandler.Instance);
        reports.Clear();
        // The destroyed handler must have stopped listening to the engine log, or this line would
        // still make a report.
        EngineLog.Write(LogKind.Error, "after");
        Assert.Empty(reports);
    }

    /// <summary>
    /// Builds a handler whose reports end up in the test's own list, since the factory is given
    /// that very list. The private fields must be filled before the first error is logged, because
    /// the handler makes and sends its reports through them.
    /// </summary>
    private EmberLogHandler CreateHandler()
    {
        var root = new SceneObject("log", typeof(EmberLogHandler), typeof(Factory), typeof(Sender));
        var handler = root.GetComponent<EmberLogHandler>()!;
        root.GetComponent<Factory>()!.Reports = reports;
        Set(handler, "m_errorFactory", root.GetComponent<Factory>());
        Set(handler, "m_senders", new AbstractErrorSender[] { root.GetComponent<Sender>()! });
        EngineLog.Written += (kind, text, _) => printed.Add((kind, text));
        return handler;
    }

    /// <summary>
    /// Fills m_storers anew with all storers on the object, so those added by earlier calls stay in
    /// use.
    /// </summary>
    private static Storer AddStorer(EmberLogHandler handler, bool isBroken = false)
    {
        var storer = handler.SceneObject.AddComponent<Storer>();
        storer.IsBroken = isBroken;
        Set(handler, "m_storers", handler.GetComponents<AbstractErrorStorer>());
        return storer;
    }

    // Templates fill these fields.
    private static void Set(object target, string field, object? value) =>
        typeof(EmberLogHandler).GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(target, value);

    /// <summary>
    /// As a record it is compared by value when a storer looks for it. ErrorId is the same for all,
    /// so ErrorIndex is what tells apart two reports of the same text.
    /// </summary>
    public record Report(
        DebugLevel Level, string Message, string Short, string Trace, string Method, int ErrorIndex, int First, int Last,
        IList<ClientEventPair> Context, IList<ClientEventPair> Arguments, IList<string> History) : IErrorData
    {
        public string ErrorId => "id";
        public DateTime ClientTime => default;
        public string GameSessionId => "";
    }

    public class Factory : AbstractErrorFactory
    {
        public List<Report> Reports = [];

        public override void CollectContextInfo(ClientEventPairList contextInfo) => contextInfo.Add(new ClientEventPair("Factory", "f", 1));

        public override IErrorData CreateError(
            DebugLevel level, string message, string messageShort, string stackTrace,
            string method, int errorIndex, int logEventFirstIndex, int logEventLastIndex,
            IList<ClientEventPair> contextInfo, IList<ClientEventPair> arguments, IList<string> logHistory, DebugOptions options)
        {
            Reports.Add(new Report(level, message, messageShort, stackTrace, method, errorIndex,
                logEventFirstIndex, logEventLastIndex, contextInfo, arguments, logHistory));
            return Reports[^1];
        }
    }

    public class Storer : AbstractErrorStorer
    {
        public bool IsBroken;
        public List<IErrorData> Kept = [];

        public override void Initiate(Action<IErrorData> onLoadError)
        {
        }

        public override void ErrorAdd(IErrorData error)
        {
            if (IsBroken)
            {
                // Lowered before the throw, so that the report about this very failure does not
                // make the storer throw again.
                IsBroken = false;
                throw new InvalidOperationException("disk");
            }
            Kept.Add(error);
        }

        public override void ErrorRemove(IErrorData error) => Kept.Remove(error);
    }

    public class Sender : AbstractErrorSender
    {
        public Action<IErrorData>? Delivered;

        /// <summary>
        /// Keeps the callback without calling it, so a report counts as undelivered until the test
        /// says otherwise.
        /// </summary>
        public override void ErrorAdd(IErrorData error, Action<IErrorData> callback) => Delivered = callback;
    }

    private sealed class Collector : AbstractEmberInfoLogCollector
    {
        public override void Collect(ClientEventPairList contextInfo) => contextInfo.Add(new ClientEventPair("Thread", "t", 1));
    }
}
