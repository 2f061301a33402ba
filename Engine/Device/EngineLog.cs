using System.Diagnostics;
using System.IO;

namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

public readonly record struct CrashReport(DateTime Time, string Text);

/// <summary>The program's log; may be used on any thread.</summary>
public static class EngineLog
{
    // A fault that comes back in every frame must not fill the memory.
    const int MostErrors = 1000;

    const int MostKeptReports = 5;

    static readonly List<string> errors = [];

    internal static bool IsPrinted { get; set; } = true;

    /// <summary>Kind, text and stack trace; raised on the thread that wrote.</summary>
    public static Action<LogKind, string, string>? Written { get; set; }

    /// <summary>Kind and name of something that was asked for and that the content lacks. The game goes on without it.</summary>
    public static Action<string, string>? Missed { get; set; }

    /// <summary>What made earlier runs end, newest first.</summary>
    public static IReadOnlyList<CrashReport> CrashReports
    {
        get
        {
            if (!Directory.Exists(CrashFolder))
                return [];
            return Directory.GetFiles(CrashFolder, "*.txt")
                .Select(file => new CrashReport(File.GetLastWriteTime(file), File.ReadAllText(file)))
                .OrderByDescending(report => report.Time).ToArray();
        }
    }

    internal static IReadOnlyList<string> ErrorLines
    {
        get
        {
            lock (errors)
                return errors.ToArray();
        }
    }

    static string CrashFolder => Path.Combine(Folders.Data, "crashes");

    public static void Write(LogKind kind, string text, EngineObject? context = null) =>
        Report(kind, text, kind >= LogKind.Error ? new StackTrace(1, true).ToString() : "", context);

    public static void Exception(Exception error, EngineObject? context = null) =>
        Report(LogKind.Exception, $"{error.GetType().Name}: {error.Message}", error.StackTrace ?? "", context);

    /// <summary>They no longer count as new, but whoever looks for the fault finds the last ones in a folder of their own.</summary>
    public static void SetCrashReportsAside()
    {
        if (!Directory.Exists(CrashFolder))
            return;
        string aside = Directory.CreateDirectory(Path.Combine(CrashFolder, "reported")).FullName;
        foreach (string file in Directory.GetFiles(CrashFolder, "*.txt"))
            File.Move(file, Path.Combine(aside, Path.GetFileName(file)), true);
        foreach (string file in Directory.GetFiles(aside).OrderDescending().Skip(MostKeptReports))
            File.Delete(file);
    }

    internal static void SaveCrash(string text)
    {
        Directory.CreateDirectory(CrashFolder);
        File.WriteAllText(Path.Combine(CrashFolder, $"{DateTime.Now:yyyyMMdd-HHmmss-fff}.txt"), text);
    }

    internal static void Reset(bool isPrinted)
    {
        IsPrinted = isPrinted;
        Written = null;
        Missed = null;
        lock (errors)
            errors.Clear();
    }

    static void Report(LogKind kind, string text, string trace, EngineObject? context)
    {
        if (!ReferenceEquals(context, null))
            text += $" [{context}]";
        if (kind >= LogKind.Error)
            lock (errors)
                if (errors.Count < MostErrors)
                    errors.Add(text);
        if (IsPrinted)
            Print(kind == LogKind.Exception ? $"{kind}: {text}\n{trace}" : $"{kind}: {text}");
        try
        {
            Written?.Invoke(kind, text, trace);
        }
        catch (Exception error)
        {
            Print($"A reader of the log failed: {error}");
        }
    }

    static void Print(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The console may lead to a file on a full disk. That is no reason to end, and there is nowhere to say it.
        }
    }
}
