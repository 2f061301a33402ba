/*
 * Takes log calls from the whole program and passes them to the current sink. Each public method
 * picks a level and goes to one of the private writers: Write for entries up to Warning,
 * WriteError for errors without an exception, WriteException for those with one. A writer first
 * asks the sink whether it takes the level and only then builds the text, the parameters and the
 * method name. Log then raises the event and calls the sink. The sink is the shared state and is
 * never null; set another one early, as entries logged before that go to the console.
 */
using System.Diagnostics;

namespace com.stonecrow.common.logging;

/// <summary>
/// The one way to log, from any thread. Every entry goes to one sink, which prints to the console
/// until another is set. Entries of a level that the sink doesn't take cost next to nothing.
/// </summary>
public static partial class SCDebug
{
    public const bool IsDebug = true;

    /// <summary>
    /// Calls to the Debug methods vanish, arguments included, from code compiled without this
    /// symbol. IsDebugEnabled knows nothing of it and reports only the sink's level.
    /// </summary>
    private const string MessageDebug = "SC_ENABLE_MESSAGE_DEBUG";

    private static AbstractDebug m_instance = new ConsoleDebug();

    /// <summary>
    /// Without this registration, the method named for an entry would be one of this class instead
    /// of the one that logged.
    /// </summary>
    static SCDebug() => EmberDebugHelpers.AddDebugType(typeof(SCDebug));

    /// <summary>Every entry that the sink takes, printed or not, on the thread that logs.</summary>
    public static event Action<DebugLevel, string> Logged;

    /// <summary>
    /// Lets callers skip the work of preparing an entry that would be dropped.
    /// </summary>
    public static DebugLevel LogLevelMinimum => m_instance.LogLevelMinimum;

    /// <summary>
    /// Levels compare by their order in DebugLevel: with a minimum of Warning, IsInfoEnabled is
    /// false while IsWarningEnabled and IsErrorEnabled are true.
    /// </summary>
    public static bool IsDebugEnabled => LogLevelMinimum <= DebugLevel.Debug;
    public static bool IsConfigEnabled => LogLevelMinimum <= DebugLevel.Config;
    public static bool IsInfoEnabled => LogLevelMinimum <= DebugLevel.Info;
    public static bool IsWarningEnabled => LogLevelMinimum <= DebugLevel.Warning;
    public static bool IsErrorEnabled => LogLevelMinimum <= DebugLevel.Error;
    public static bool IsCriticalEnabled => LogLevelMinimum <= DebugLevel.Critical;
    public static bool IsFatalEnabled => LogLevelMinimum <= DebugLevel.Fatal;

    public static void SetInstance(AbstractDebug instance)
    {
        // The writers call the sink without a test for null, so null is refused here.
        ArgumentNullException.ThrowIfNull(instance);
        m_instance = instance;
    }

    /// <summary>
    /// The 1 leaves out the frame of ExtractStackTrace; the frame of this method goes because its
    /// class is registered as a debug type.
    /// </summary>
    public static string GetTraceInfo() => "\n" + EmberDebugHelpers.ExtractStackTrace(1);

    /// <summary>
    /// Adds no stack trace, despite the name; DebugWithTrace does.
    /// </summary>
    public static void TraceInfo(string message) => Info(message);

    [Conditional(MessageDebug)]
    public static void Debug(string message) => Write(DebugLevel.Debug, message);

    [Conditional(MessageDebug)]
    public static void Debug(string message, Exception exception) => Write(DebugLevel.Debug, message, exception);

    [Conditional(MessageDebug)]
    public static void Debug(string message, ClientEventPairList parameters) => Write(DebugLevel.Debug, message, parameters);

    [Conditional(MessageDebug)]
    public static void Debug(string message, ClientEventPairList parameters, Exception exception) =>
        Write(DebugLevel.Debug, message, parameters, exception);

    [Conditional(MessageDebug)]
    public static void DebugFmt(string message, params ReadOnlySpan<object> args) => WriteFormatted(DebugLevel.Debug, message, args);

    [Conditional(MessageDebug)]
    public static void DebugContext(string message, object context) => Write(DebugLevel.Debug, message, context: context);

    [Conditional(MessageDebug)]
    public static void DebugWithTrace(string message)
    {
        // Write would ask the same, but by then the costly stack trace would already have been
        // captured.
        if (m_instance.Takes(DebugLevel.Debug))
            Write(DebugLevel.Debug, message + GetTraceInfo());
    }

    /// <summary>
    /// From this level up the calls stay in every build, and only the sink's level holds entries
    /// back.
    /// </summary>
    public static void Config(string message) => Write(DebugLevel.Config, message);

    public static void ConfigFmt(string message, params ReadOnlySpan<object> args) => WriteFormatted(DebugLevel.Config, message, args);

    public static void ConfigContext(string message, object context) => Write(DebugLevel.Config, message, context: context);

    public static void Info(string message) => Write(DebugLevel.Info, message);

    /// <summary>
    /// A bare null as second argument doesn't compile, because it fits the overload with parameters
    /// just as well; it needs a cast.
    /// </summary>
    public static void Info(string message, Exception exception) => Write(DebugLevel.Info, message, exception);

    public static void Info(string message, ClientEventPairList parameters) => Write(DebugLevel.Info, message, parameters);

    public static void Info(string message, ClientEventPairList parameters, Exception exception) =>
        Write(DebugLevel.Info, message, parameters, exception);

    public static void InfoFmt(string message, params ReadOnlySpan<object> args) => WriteFormatted(DebugLevel.Info, message, args);

    /// <summary>
    /// The context goes to the sink untouched and doesn't appear in the text.
    /// </summary>
    public static void InfoContext(string message, object context) => Write(DebugLevel.Info, message, context: context);

    public static void Warning(string message) => Write(DebugLevel.Warning, message);

    public static void Warning(string message, Exception exception) => Write(DebugLevel.Warning, message, exception);

    public static void Warning(string message, ClientEventPairList parameters) => Write(DebugLevel.Warning, message, parameters);

    public static void Warning(string message, ClientEventPairList parameters, Exception exception) =>
        Write(DebugLevel.Warning, message, parameters, exception);

    public static void WarningFmt(string message, params ReadOnlySpan<object> args) => WriteFormatted(DebugLevel.Warning, message, args);

    public static void WarningContext(string message, object context) => Write(DebugLevel.Warning, message, context: context);

    /// <summary>
    /// The same text serves as the full and the short one; the overload with two strings keeps them
    /// apart.
    /// </summary>
    public static void Error(string messageShort) => WriteError(DebugLevel.Error, messageShort, messageShort);

    public static void Error(string messageShort, ClientEventPairList parameters, DebugOptions options = DebugOptions.None) =>
        WriteError(DebugLevel.Error, messageShort, messageShort, parameters, options: options);

    public static void Error(string message, string messageShort, DebugOptions options = DebugOptions.None) =>
        WriteError(DebugLevel.Error, message, messageShort, options: options);

    public static void ErrorFmt(string message, params ReadOnlySpan<object> args)
    {
        // Asks before formatting. Here the short text has the arguments filled in, unlike in
        // AssertFmt, where it is the bare template.
        if (m_instance.Takes(DebugLevel.Error))
            Error(string.Format(message, args));
    }

    public static void ErrorContext(string message, object context) => WriteError(DebugLevel.Error, message, message, context: context);

    public static void ErrorContext(string messageShort, ClientEventPairList parameters, object context) =>
        WriteError(DebugLevel.Error, messageShort, messageShort, parameters, context);

    public static void ErrorContext(string message, string messageShort, object context) =>
        WriteError(DebugLevel.Error, message, messageShort, context: context);

    /// <summary>
    /// With no message, the text is the exception's own and the short text starts with its class
    /// name.
    /// </summary>
    public static void Exception(Exception exception) => WriteException(DebugLevel.Error, null, exception);

    public static void Exception(string message, Exception exception) => WriteException(DebugLevel.Error, message, exception);

    /// <summary>
    /// The first argument is used as the message; the short text is made from it and the class of
    /// the exception.
    /// </summary>
    public static void Exception(string messageShort, ClientEventPairList parameters, Exception exception, DebugOptions options = DebugOptions.None) =>
        WriteException(DebugLevel.Error, messageShort, exception, parameters, options: options);

    /// <summary>
    /// The given short text is used as it is, without the class of the exception.
    /// </summary>
    public static void Exception(string message, string messageShort, Exception exception) =>
        WriteException(DebugLevel.Error, message, exception, messageShort: messageShort);

    public static void ExceptionContext(Exception exception, object context) =>
        WriteException(DebugLevel.Error, null, exception, context: context);

    public static void ExceptionContext(string message, Exception exception, object context) =>
        WriteException(DebugLevel.Error, message, exception, context: context);

    public static void ExceptionContext(string messageShort, ClientEventPairList parameters, Exception exception, object context) =>
        WriteException(DebugLevel.Error, messageShort, exception, parameters, context);

    public static void Critical(string message, DebugOptions options = DebugOptions.None) =>
        WriteError(DebugLevel.Critical, message, message, options: options);

    public static void Critical(string message, Exception exception, DebugOptions options = DebugOptions.None) =>
        WriteException(DebugLevel.Critical, message, exception, options: options);

    public static void Critical(string messageShort, ClientEventPairList parameters, DebugOptions options = DebugOptions.None) =>
        WriteError(DebugLevel.Critical, messageShort, messageShort, parameters, options: options);

    public static void Critical(string messageShort, ClientEventPairList parameters, Exception exception, DebugOptions options = DebugOptions.None) =>
        WriteException(DebugLevel.Critical, messageShort, exception, parameters, options: options);

    public static void Fatal(string message) => WriteError(DebugLevel.Fatal, message, message);

    public static void Fatal(string message, Exception exception) => WriteException(DebugLevel.Fatal, message, exception);

    /// <summary>
    /// Handlers of the event run before the sink and on the same thread. One that throws keeps the
    /// entry from the sink and passes its error to the code that logged, and one that logs comes
    /// back here.
    /// </summary>
    private static void Log(DebugLevel level, string message, string messageShort,
        ClientEventPairList parameters, object context, string currentMethod, DebugOptions options)
    {
        Logged?.Invoke(level, message);
        m_instance.Log(level, message, messageShort, parameters, context, currentMethod, options);
    }

    /// <summary>
    /// Asking first is what makes a refused entry cheap: no formatting and no walk up the stack.
    /// The short text stays empty, as only the error writers supply one.
    /// </summary>
    private static void Write(DebugLevel level, string message, ClientEventPairList parameters = null, object context = null)
    {
        if (m_instance.Takes(level))
            Log(level, EmberDebugHelpers.FormatMessageWithParameters(message, parameters), "", parameters, context, GetCaller(level), DebugOptions.None);
    }

    /// <summary>
    /// Passes no parameters to the sink, so those that an SCException carries aren't gathered. The
    /// overload with a list gathers them even when that list is null.
    /// </summary>
    private static void Write(DebugLevel level, string message, Exception exception)
    {
        if (m_instance.Takes(level))
            Log(level, EmberDebugHelpers.FormatMessageAndException(message, exception, null), "", null, null, GetOrigin(level, exception), DebugOptions.None);
    }

    private static void Write(DebugLevel level, string message, ClientEventPairList parameters, Exception exception)
    {
        if (!m_instance.Takes(level))
            return;
        // Must come before the next step, which adds the full exception to the parameters; in the
        // other order the text would contain the exception twice.
        var text = EmberDebugHelpers.FormatMessageAndException(message, exception, parameters);
        parameters = EmberDebugHelpers.ModifyExceptionParameters(parameters, exception);
        Log(level, text, "", parameters, null, GetOrigin(level, exception), DebugOptions.None);
    }

    /// <summary>
    /// Braces in the message are placeholders, so literal ones must be doubled. A malformed message
    /// throws FormatException, but only when the sink takes the level.
    /// </summary>
    private static void WriteFormatted(DebugLevel level, string message, ReadOnlySpan<object> args)
    {
        if (m_instance.Takes(level))
            Write(level, string.Format(message, args));
    }

    /// <summary>
    /// Parameters are written into the full text only; the short text goes without them.
    /// </summary>
    private static void WriteError(DebugLevel level, string message, string messageShort,
        ClientEventPairList parameters = null, object context = null, DebugOptions options = DebugOptions.None)
    {
        if (m_instance.Takes(level))
            Log(level, EmberDebugHelpers.FormatMessageWithParameters(message, parameters),
                EmberDebugHelpers.ShortenMessage(messageShort), parameters, context, GetCaller(level), options);
    }

    private static void WriteException(DebugLevel level, string message, Exception exception, ClientEventPairList parameters = null,
        object context = null, string messageShort = null, DebugOptions options = DebugOptions.None)
    {
        if (!m_instance.Takes(level))
            return;
        var text = EmberDebugHelpers.FormatMessageAndException(message, exception, parameters);
        // Made only when the caller gave no short text; an empty one counts as given.
        messageShort ??= EmberDebugHelpers.FormatShortMessageAndException(message, exception);
        // Changes the caller's own list if there is one, so a list used again for another entry
        // brings along what this error added.
        parameters = EmberDebugHelpers.ModifyExceptionParameters(parameters, exception);
        Log(level, text, messageShort, parameters, context, GetOrigin(level, exception), options);
    }

    /// <summary>
    /// Walking the stack is slow, so it happens only for a sink that asks for the method;
    /// ConsoleDebug doesn't. The 1 leaves out GetCurrentMethod, and the frames of this class are
    /// skipped by type.
    /// </summary>
    private static string GetCaller(DebugLevel level) => m_instance.NeedsMethod(level) ? EmberDebugHelpers.GetCurrentMethod(1) : "";

    /// <summary>
    /// Names the method that threw, not the one that caught the error and logged it.
    /// </summary>
    private static string GetOrigin(DebugLevel level, Exception exception) =>
        m_instance.NeedsMethod(level) ? EmberDebugHelpers.GetCurrentMethod(exception) : "";
}
