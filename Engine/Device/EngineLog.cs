namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

public readonly record struct CrashReport(DateTime Time, string Text);

/// <summary>The program's log; may be used on any thread.</summary>
public static class EngineLog
{
    /// <summary>Kind, text and stack trace; raised on the thread that wrote.</summary>
    public static Action<LogKind, string, string>? Written { get; set; }
    public static IReadOnlyList<CrashReport> CrashReports => throw new NotImplementedException();

    public static void Write(LogKind kind, string text, EngineObject? context = null) => throw new NotImplementedException();

    public static void Exception(Exception error, EngineObject? context = null) => throw new NotImplementedException();

    public static void DeleteCrashReports() => throw new NotImplementedException();
}
