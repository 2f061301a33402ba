/*
 * Translates between the log's levels and the engine's kinds, and writes lines to the engine's
 * log. The two mappings aren't inverse: Info goes out as LogKind.Info, which maps back to Debug,
 * and Critical comes back as Error.
 */
namespace com.stonecrow.common.logging;

/// <summary>The part of the log's helpers that needs the engine.</summary>
public static class EngineLogHelpers
{
    extension(EmberDebugHelpers)
    {
        /// <summary>Writes to the engine's log a line that the log handler has recorded already.</summary>
        public static void PrintLog(DebugLevel level, string message, object? context)
        {
            var kind = level switch
            {
                DebugLevel.Debug or DebugLevel.Config or DebugLevel.Info => LogKind.Info,
                DebugLevel.Warning => LogKind.Warning,
                DebugLevel.Error or DebugLevel.Critical or DebugLevel.Fatal => LogKind.Error,
                _ => throw new ArgumentOutOfRangeException(nameof(level)),
            };
            // The mark must be set right before Write and on the same thread, as HandleEmberLog
            // compares it with the next line there. Without a handler the line is still written.
            var handler = EmberLogHandler.Instance;
            if (handler != null)
                handler.IgnoreMessage(message);
            // A context that isn't an EngineObject becomes null here.
            EngineLog.Write(kind, message, context as EngineObject);
        }
    }

    extension(DebugLevelExtensions)
    {
        public static DebugLevel LogTypeToDebugLevel(LogKind kind) => kind switch
        {
            LogKind.Info => DebugLevel.Debug,
            LogKind.Warning => DebugLevel.Warning,
            LogKind.Error or LogKind.Exception => DebugLevel.Error,
            _ => throw new ArgumentException("Illegal type " + kind),
        };
    }
}
