namespace com.stonecrow.common.logging;

public delegate void RecordErrorDelegate(DebugLevel level, string message, string messageShort, string stackTrace, IList<string> logHistory);

/// <summary>
/// Keeps the latest lines of the log and makes reports of errors, each with the lines since the one
/// before it. What the engine writes, what no code caught and what ended earlier runs is recorded too.
/// All operations may be called from any thread.
/// </summary>
public partial class EmberLogHandler : StagehandSingleton<EmberLogHandler>
{
    public const int LogMessageCountMax = 200;
    public const int ErrorMessageCountMax = 30;

    private readonly Queue<string> m_logHistory = new(LogMessageCountMax);
    private int m_logEventIndex = -1;
    private int m_errorMessageCount;

    // What a thread has just printed itself, and what it adds to its reports. Both go with the thread.
    private readonly ThreadLocal<string?> m_ignoreMessage = new();
    private readonly ThreadLocal<AbstractEmberInfoLogCollector?> m_infoCollector = new();

    [FromTemplate(Optional = true)]
    private AbstractErrorFactory? m_errorFactory;

    [FromTemplate(Optional = true)]
    private AbstractErrorStorer[] m_storers = [];

    [FromTemplate(Optional = true)]
    private AbstractErrorSender[] m_senders = [];

    public event RecordErrorDelegate? OnError;

    /// <summary>The collector of the calling thread.</summary>
    public AbstractEmberInfoLogCollector? InfoCollector
    {
        get => m_infoCollector.Value;
        set => m_infoCollector.Value = value;
    }

    /// <summary>Does nothing while there is no handler.</summary>
    public static void CollectOnThisThread(AbstractEmberInfoLogCollector? collector)
    {
        if (Instance != null)
            Instance.InfoCollector = collector;
    }

    /// <summary>Marks what the calling thread is about to print, so that it isn't recorded a second time.</summary>
    public void IgnoreMessage(string? message) => m_ignoreMessage.Value = message;

    public void PushLogMessage(string message)
    {
        ArgumentNullException.ThrowIfNull(message);
        message = StringUtils.NormalizeStringLength(message, EmberDebugHelpers.StringLengthMax);
        lock (m_logHistory)
        {
            if (m_logHistory.Count >= LogMessageCountMax)
                m_logHistory.Dequeue();
            m_logHistory.Enqueue(message);
            m_logEventIndex++;
        }
    }

    /// <summary>Makes a report. After the last one allowed for a run this does nothing.</summary>
    public void PushErrorMessage(DebugLevel level, string message, string messageShort, ClientEventPairList? arguments,
        string formattedTime, string stackTrace, string currentMethod, DebugOptions options)
    {
        var errorIndex = Interlocked.Increment(ref m_errorMessageCount) - 1;
        if (errorIndex >= ErrorMessageCountMax)
        {
            // Keeps the counter from ever running over.
            Interlocked.Decrement(ref m_errorMessageCount);
            return;
        }
        var contextInfo = CollectContextInfo();
        var logHistory = TakeHistory(formattedTime + message, out var lastIndex);
        message = StringUtils.NormalizeStringLength(message, EmberDebugHelpers.StringLengthMax);
        messageShort = StringUtils.NormalizeStringLength(messageShort, EmberDebugHelpers.ShortStringLengthMax);
        Guard(() =>
        {
            if (m_errorFactory == null)
                return;
            var error = m_errorFactory.CreateError(
                level, message, messageShort, stackTrace, currentMethod, errorIndex, lastIndex - logHistory.Count + 1, lastIndex, contextInfo,
                arguments ?? new ClientEventPairList(), logHistory, options);
            if (!options.HasFlag(DebugOptions.DoNotStore))
                foreach (var storer in m_storers)
                    Guard(() => storer.ErrorAdd(error));
            AddErrorToSenders(error);
        });
        Guard(() => OnError?.Invoke(level, message, messageShort, stackTrace, logHistory));
    }

    /// <summary>Hands a report to every sender. Once one has delivered it, the storers forget it.</summary>
    public void AddErrorToSenders(IErrorData error)
    {
        foreach (var sender in m_senders)
            Guard(() => sender.ErrorAdd(error, RemoveFromStorers));
    }

    public ClientEventPairList CollectContextInfo()
    {
        var contextInfo = new ClientEventPairList();
        Guard(() =>
        {
            if (m_errorFactory != null)
                m_errorFactory.CollectContextInfo(contextInfo);
        });
        try
        {
            InfoCollector?.Collect(contextInfo);
        }
        catch (Exception)
        {
            // A report is worth more than its context, and a line about this would make another report.
        }
        return contextInfo;
    }

    private List<string> TakeHistory(string lastLine, out int lastIndex)
    {
        lastLine = StringUtils.NormalizeStringLength(lastLine, EmberDebugHelpers.StringLengthMax);
        lock (m_logHistory)
        {
            m_logHistory.Enqueue(lastLine);
            lastIndex = ++m_logEventIndex;
            var lines = m_logHistory.ToList();
            m_logHistory.Clear();
            return lines;
        }
    }

    private void RemoveFromStorers(IErrorData error)
    {
        foreach (var storer in m_storers)
            Guard(() => storer.ErrorRemove(error));
    }

    private static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
        }
    }
}
