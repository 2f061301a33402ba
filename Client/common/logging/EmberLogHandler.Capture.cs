/*
 * Feeds the handler with lines that the engine writes, exceptions that no code caught, and crash
 * reports of earlier runs. OnSingletonAwake subscribes to the first two; OnSingletonStart lets the
 * storers hand over what they kept, then makes reports of the crashes. Engine lines below Error go
 * only to the history through PushLogMessage, while the others become reports through
 * PushErrorMessage. The tables give known errors a short text that groups them, or have them
 * dropped.
 */
namespace com.stonecrow.common.logging;

// Listens to the engine and the runtime.
public partial class EmberLogHandler
{
    /// <summary>
    /// Shared by many lines of the table, so that these failures fall into one group.
    /// </summary>
    public const string EGLContextError = "[EGL] Context error";

    // Begins of lines, compared without regard to case, and the texts that group their reports.
    private static readonly (string Begin, string Short)[] m_errorMap =
    [
        ("[EGL] Unable to acquire context: EGL_BAD_NATIVE_WINDOW: A NativeWindowType argument does not refer to a valid native window.", EGLContextError),
        ("[EGL] Unable to acquire context: EGL_BAD_SURFACE: An EGLSurface argument does not name a valid surface (window, pixel buffer or pixmap) configured for GL rendering.", EGLContextError),
        ("[EGL] Unable to acquire context: EGL_BAD_ALLOC: EGL failed to allocate resources for the requested operation.", EGLContextError),
        ("[EGL] Unable to acquire context: EGL_BAD_ACCESS: EGL cannot access a requested resource (for example a context is bound in another thread).",
            EGLContextError),
        ("[EGL] Unable to acquire context: EGL_BAD_MATCH: Arguments are inconsistent (for example, a valid context requires buffers not supplied by a valid surface).", EGLContextError),
        ("[EGL] eglChooseConfig(m_EGLDisplay, configAttribs, NULL, 0, &eglConfigCount): EGL_BAD_PARAMETER: One or more argument values are invalid.",
            EGLContextError),
        ("[EGL] eglDestroySurface(m_EGLDisplay, m_EGLSurface): EGL_BAD_SURFACE: An EGLSurface argument does not name a valid surface (window, pixel buffer or pixmap) configured for GL rendering.", EGLContextError),
        ("[EGL] eglGetConfigAttrib(): EGL_BAD_PARAMETER: One or more argument values are invalid.", EGLContextError),
        ("[EGL] eglDestroySurface(m_EGLDisplay, m_EGLSurface): EGL_BAD_PARAMETER: One or more argument values are invalid.", EGLContextError),
        ("[EGL] Failed to create protected window surface: EGL_BAD_ATTRIBUTE: An unrecognized attribute or attribute value was passed in the attribute list.",
            EGLContextError),
        ("[EGL] Failed to create protected window surface: EGL_BAD_ALLOC: EGL failed to allocate resources for the requested operation.", EGLContextError),
        ("[EGL] Failed to create window surface: EGL_BAD_NATIVE_WINDOW: A NativeWindowType argument does not refer to a valid native window.", EGLContextError),
        ("[EGL] Failed to create window surface: EGL_BAD_ALLOC: EGL failed to allocate resources for the requested operation.", EGLContextError),
        ("Failed setting triangles. Some indices are referencing out of bounds vertices.",
            "Failed setting triangles. Some indices are referencing out of bounds vertices."),
        ("MissingMethodException: Method not found", "MissingMethodException: Method not found"),
        ("InvalidProgramException: Invalid IL code in", "InvalidProgramException: Invalid IL code"),
        ("A script behaviour (script unknown or not yet loaded) has a different serialization layout when loading.",
            "A script behaviour (script unknown or not yet loaded) has a different serialization layout when loading."),
        ("Unknown compression method (file zip crc32", "Unknown compression method"),
        ("Mismatched serialization in the builtin class", "Mismatched serialization in the builtin class"),
        ("InflateRead: Read Error: I/O error (trying to syncread", "InflateRead: Read Error: I/O error"),
        ("Coroutine couldn't be started because the the game object", "Coroutine couldn't be started because the the game object"),
        ("ArgumentException: invalid utf-16 sequence at", "ArgumentException: invalid utf sequence at"),
        ("ArgumentException: invalid utf-8 sequence at", "ArgumentException: invalid utf sequence at"),
        ("-------- GLSL link error:", "GLSL link error"),
        ("Could not allocate memory: System out of memory!", "Could not allocate memory: System out of memory!"),
        ("Inflate Error: invalid code lengths set", "Inflate Error"),
        ("Inflate Error: invalid code -- missing end-of-block", "Inflate Error"),
        ("Inflate Error: invalid block type", "Inflate Error"),
        ("Inflate Error: invalid distance too far back", "Inflate Error"),
        ("Inflate Error: invalid stored block lengths", "Inflate Error"),
    ];

    /// <summary>
    /// Sought anywhere in the line, as the text needn't stand at its start.
    /// </summary>
    private static readonly (string Fragment, string Short)[] m_partiallyErrors =
    [
        ("abnormal mesh bounds - most likely it has some invalid vertices (+/-inifinity or NANs) due to errors exporting", "Abnormal mesh bounds"),
    ];

    /// <summary>
    /// Begins of lines that get neither a report nor a place in the history when they come as
    /// errors. Below Error this list isn't consulted, and they are kept in the history.
    /// </summary>
    private static readonly string[] m_ignoreErrors =
    [
        "Trying to reload asset from disk that is not stored on disk",
        "GLSL: unsupported array parameter",
    ];

    protected override void OnSingletonAwake()
    {
        SCDebug.SetInstance(new MobileDebug());
        AppDomain.CurrentDomain.UnhandledException += HandleException;
        EngineLog.Written += HandleEmberLog;
    }

    protected override void OnSingletonStart()
    {
        // Storers come before the crash reports, so that Initiate has been called on each of them
        // when new reports arrive. Reports loaded here go straight to the senders: they use up
        // none of the ErrorMessageCountMax reports of this run and aren't stored again.
        foreach (var storer in m_storers)
        {
            // One try for each storer, so that a failure stops neither the others nor
            // ProcessCrashReports.
            try
            {
                storer.Initiate(AddErrorToSenders);
            }
            catch (Exception error)
            {
                // DoNotStore makes a report skip the storers, as one of them has just failed.
                SCDebug.Critical("Storer initialization error", error, DebugOptions.DoNotStore);
            }
        }
        ProcessCrashReports();
    }

    protected override void OnSingletonDestroy()
    {
        // Both events outlive this object and would otherwise go on calling it.
        AppDomain.CurrentDomain.UnhandledException -= HandleException;
        EngineLog.Written -= HandleEmberLog;
    }

    /// <summary>
    /// Gives the text that groups a report. The first matching begin wins, a matching fragment
    /// overrides it, and an unknown line stands for itself. For example, "Inflate Error: invalid
    /// block type 3" becomes "Inflate Error".
    /// </summary>
    internal static string GroupingText(string line)
    {
        var text = line;
        foreach (var (begin, shortText) in m_errorMap)
        {
            if (!line.StartsWith(begin, StringComparison.OrdinalIgnoreCase))
                continue;
            text = shortText;
            break;
        }
        foreach (var (fragment, shortText) in m_partiallyErrors)
            if (line.Contains(fragment, StringComparison.OrdinalIgnoreCase))
                return shortText;
        return text;
    }

    private void HandleEmberLog(LogKind kind, string line, string stackTrace)
    {
        // PrintLog marks its line through IgnoreMessage just before writing it. The mark is kept
        // per thread, so this relies on the event being raised on the writing thread. It is
        // cleared before the test, so that a mark can hide only the next line and not a later one.
        var printed = m_ignoreMessage.Value;
        m_ignoreMessage.Value = null;
        // The engine may have put the name of the context behind the text.
        if (printed != null && line.StartsWith(printed, StringComparison.Ordinal))
            return;

        var level = DebugLevelExtensions.LogTypeToDebugLevel(kind);
        var prefix = EmberDebugHelpers.GetFormattedTime(level, Utils.GetDateTime());
        // PushErrorMessage puts the line into the history itself, so an error needs no
        // PushLogMessage as well.
        if (level < DebugLevel.Error)
            PushLogMessage(prefix + line);
        else if (!m_ignoreErrors.Any(begin => line.StartsWith(begin, StringComparison.OrdinalIgnoreCase)))
            PushErrorMessage(level, line, GroupingText(line), null, prefix, stackTrace, EmberDebugHelpers.GetCurrentMethod(stackTrace), DebugOptions.None);
    }

    private void HandleException(object sender, UnhandledExceptionEventArgs arguments)
    {
        // ExceptionObject is typed as object, because the runtime allows things other than an
        // Exception to be thrown.
        if (arguments.ExceptionObject is not Exception error)
            return;
        PushErrorMessage(
            DebugLevel.Fatal,
            EmberDebugHelpers.FormatMessageAndException(null, error, null),
            EmberDebugHelpers.FormatShortMessageAndException(null, error),
            EmberDebugHelpers.ModifyExceptionParameters(null, error),
            EmberDebugHelpers.GetFormattedTime(DebugLevel.Fatal, Utils.GetDateTime()),
            error.StackTrace ?? "",
            EmberDebugHelpers.GetCurrentMethod(error),
            DebugOptions.None);
    }

    private void ProcessCrashReports()
    {
        try
        {
            // Each report counts towards ErrorMessageCountMax, and its prefix shows the report's
            // own time, not the present. The log lines that go with it are from this run, because
            // the history is held in memory only.
            foreach (var report in EngineLog.CrashReports)
                if (report.Text != "")
                    PushErrorMessage(DebugLevel.Fatal, report.Text, "Crash Report", null, $"[F {report.Time:yyyy.MM.dd HH:mm:ss}] ", "", "", DebugOptions.None);
            // Comes last: if the loop throws, the reports aren't set aside.
            EngineLog.SetCrashReportsAside();
        }
        catch (Exception error)
        {
            SCDebug.Critical("Process crash reports error", error);
        }
    }
}
