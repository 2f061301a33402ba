using System.Diagnostics;
using System.IO;
using System.Threading;

namespace Walks;

/// <summary>
/// Time may only go on when the server, the network and the logic have done what the last frames gave them; otherwise a
/// busy machine would look like a slow server. Linux tells which threads want to run. Elsewhere a short rest has to do.
/// </summary>
internal static class OtherThreads
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);
    private static readonly string[] NotWaitedFor = [".NET Tiered", ".NET BGC", "llvmpipe", "SDLAudio", "Sound"];
    private static readonly byte[] Line = new byte[64];

    public static void WaitUntilIdle(IEnumerable<int> otherProcesses)
    {
        if (!OperatingSystem.IsLinux())
        {
            Thread.Sleep(10);
            return;
        }
        int[] processes = [Environment.ProcessId, .. otherProcesses];
        long start = Stopwatch.GetTimestamp();
        while (processes.Any(IsBusy) && Stopwatch.GetElapsedTime(start) < Patience)
            Thread.Sleep(Stopwatch.GetElapsedTime(start).TotalMilliseconds < 1 ? 0 : 1);
    }

    private static bool IsBusy(int process)
    {
        try
        {
            // The first thread of a process runs its frames.
            return Directory.EnumerateDirectories($"/proc/{process}/task").Any(thread => !thread.EndsWith($"/{process}") && IsBusy(thread));
        }
        catch (IOException)
        {
            // A thread that has just ended may have left work to another.
            return Directory.Exists($"/proc/{process}");
        }
    }

    /// <summary>The line begins "number (name) state".</summary>
    private static bool IsBusy(string thread)
    {
        using var file = File.OpenHandle(thread + "/stat");
        string line = System.Text.Encoding.ASCII.GetString(Line, 0, RandomAccess.Read(file, Line, 0));
        return line[line.LastIndexOf(')') + 2] is 'R' or 'D' && !Array.Exists(NotWaitedFor, line.Contains);
    }
}
