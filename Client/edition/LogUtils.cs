/*
 * Writes timestamped lines into a log file through one shared LogEmber. The levelled methods of
 * LogUtils meet in Write, which asks isDisableLog and the level before passing a message on, while
 * LogFile goes straight to the file. LogEmber.Init must have opened the file first: before that,
 * and after Close, lines are dropped without an error.
 */
using System.Text;

namespace com.stonecrow.vyr.edition;

/// <summary>Writes into the run's log file. In this build only <see cref="LogFile"/> gets through.</summary>
public static class LogUtils
{
    private static LogLevel iLogLevel = LogLevel.Lvl_Verbose;

    /// <summary>
    /// A larger value lets more through: at Lvl_Warning, errors (1000) and warnings (2000) pass the
    /// level test but verbose messages (4000) don't.
    /// </summary>
    public enum LogLevel
    {
        Lvl_Error = 1000,
        Lvl_Warning = 2000,
        Lvl_Verbose = 4000,
    }

    public static bool isDisableLog() => true;

    public static void SetLogLevel(LogLevel level) => iLogLevel = level;

    /// <param name="bLogFile">Whatever the level.</param>
    public static void Log(string message, bool bLogFile = false) => Write(bLogFile ? LogLevel.Lvl_Error : LogLevel.Lvl_Verbose, message);

    /// <summary>
    /// The parts are joined before the level is checked, so a dropped message still costs the
    /// joining. It uses the shared builder of StringCombine, hence main thread only.
    /// </summary>
    public static void Log(params ReadOnlySpan<string?> parts) => Log(StringCombine.StrCat(parts));

    public static void LogWarning(string message) => Write(LogLevel.Lvl_Warning, message);

    public static void LogWarningWarning(params ReadOnlySpan<string?> parts) => LogWarning(StringCombine.StrCat(parts));

    public static void LogError(params ReadOnlySpan<string?> parts) => Write(LogLevel.Lvl_Error, StringCombine.StrCat(parts));

    public static void LogFile(string text) => LogEmber.Instance.Log(text);

    /// <summary>
    /// Gives the managed heap in use and the memory committed at the last collection, both in
    /// thousands of bytes rounded down. Passing false avoids forcing a collection.
    /// </summary>
    public static void LogSoloMem(string key) =>
        Log(key + ",SoloHeap:" + GC.GetTotalMemory(false) / 1000 + "/" + GC.GetGCMemoryInfo().TotalCommittedBytes / 1000, true);

    private static void Write(LogLevel level, string message)
    {
        if (!isDisableLog() && iLogLevel >= level)
            LogFile(message);
    }
}

/// <summary>The log file of a run, named after its start.</summary>
public class LogEmber
{
    private const int MostStartsInASecond = 100;

    public static readonly LogEmber Instance = new();

    private FileStream? mFileStream;

    public void Init()
    {
        // Lets Init be called again: the old file is closed before a new one is started.
        Close();
        var folder = Directory.CreateDirectory(Path.Combine(Folders.Data, "Log")).FullName;
        mFileStream = FileUtils.CreateFileWithUniqueName(
            folder, GameClock.UtcNow.LocalDateTime.ToString("yyyy_MM_dd_HH_mm_ss") + ".log", FileAccess.Write, FileShare.None, MostStartsInASecond);
    }

    public void Log(string text)
    {
        mFileStream?.Write(Encoding.UTF8.GetBytes(GameClock.UtcNow.LocalDateTime.ToString("yyyy-MM-dd HH:mm:ss") + ":" + text + "\n"));
        // Flushed after each line, so that lines don't linger in the stream's buffer if the
        // program dies.
        Flush();
    }

    public void Flush() => mFileStream?.Flush();

    public void Close()
    {
        mFileStream?.Dispose();
        // Without this, a later Log would write to a disposed stream and raise an error.
        mFileStream = null;
    }
}
