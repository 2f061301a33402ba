/*
 * Replaces the process-wide log sink on construction and stores each entry that reaches it, until
 * Dispose installs a new console sink.
 */
using com.stonecrow.common.logging;

/// <summary>Keeps what is logged while it lives.</summary>
public sealed class LogCapture : AbstractDebug, IDisposable
{
    public LogCapture(DebugLevel minimum = DebugLevel.Debug)
    {
        // The level is set before the sink is installed, so no caller can meet it without one.
        LogLevelMinimum = minimum;
        SCDebug.SetInstance(this);
    }

    public List<Entry> Entries { get; } = [];

    /// <summary>
    /// Throws when nothing has been logged yet.
    /// </summary>
    public Entry Last => Entries[^1];

    public override DebugLevel LogLevelMinimum { get; }

    /// <summary>
    /// Does no filtering by level, so entries below the minimum have to be stopped before this
    /// call.
    /// </summary>
    public override void Log(DebugLevel level, string message, string messageShort,
        ClientEventPairList? parameters, object? context, string currentMethod, DebugOptions options)
    {
        lock (Entries)
            Entries.Add(new Entry(level, message, messageShort, parameters, context, currentMethod, options));
    }

    /// <summary>
    /// The earlier sink is not restored, so an inner capture would end an outer one as well.
    /// </summary>
    public void Dispose() => SCDebug.SetInstance(new ConsoleDebug());

    public record Entry(DebugLevel Level, string Message, string Short, ClientEventPairList? Parameters, object? Context, string Method, DebugOptions Options);
}
