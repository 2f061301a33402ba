using System.Diagnostics;
using System.IO;
using System.Text;
using System.Threading;

namespace Walks;

/// <summary>
/// Time may only go on when the server, the network and the logic have done what the last frames gave them; otherwise a
/// busy machine would look like a slow server. Linux tells which threads want to run. Elsewhere a short rest has to do.
/// </summary>
internal static class OtherThreads
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);
    private static readonly string[] NotWaitedFor = [".NET Tiered", ".NET BGC", "llvmpipe", "SDLAudio", "Sound"];
    private static readonly byte[] Buffer = new byte[4096];

    public static void WaitUntilIdle(IEnumerable<int> otherProcesses)
    {
        if (!OperatingSystem.IsLinux())
        {
            Thread.Sleep(10);
            return;
        }
        int[] processes = [Environment.ProcessId, .. otherProcesses];
        long start = Stopwatch.GetTimestamp();
        // Work wanders from thread to thread, so a single look, one after another, may miss it everywhere.
        for (long? last = null; Stopwatch.GetElapsedTime(start) < Patience;)
        {
            long? rests = CountRests(processes);
            if (rests != null && rests == last)
                return;
            if (rests == null)
                Thread.Sleep(Stopwatch.GetElapsedTime(start).TotalMilliseconds < 1 ? 0 : 1);
            last = rests;
        }
    }

    /// <summary>Whether nothing in that process works or wants to. Where nobody can tell, it seems so.</summary>
    public static bool AreAtRest(int process)
    {
        try
        {
            return !OperatingSystem.IsLinux() || Directory.EnumerateDirectories($"/proc/{process}/task").All(thread => CountRests(thread) != null);
        }
        catch (IOException)
        {
            // One has just ended.
            return false;
        }
    }

    /// <summary>How often the threads have gone to rest so far, or null while one of them is awake.</summary>
    private static long? CountRests(int[] processes)
    {
        long sum = 0;
        foreach (int process in processes)
        {
            try
            {
                // The first thread of a process runs its frames.
                foreach (string thread in Directory.EnumerateDirectories($"/proc/{process}/task").Where(thread => !thread.EndsWith($"/{process}")))
                {
                    if (CountRests(thread) is not { } rests)
                        return null;
                    sum += rests;
                }
            }
            catch (IOException)
            {
                // A thread that has just ended may have left work to another.
                if (Directory.Exists($"/proc/{process}"))
                    return null;
            }
        }
        return sum;
    }

    private static long? CountRests(string thread)
    {
        using var file = File.OpenHandle(thread + "/status");
        string status = Encoding.ASCII.GetString(Buffer, 0, RandomAccess.Read(file, Buffer, 0));
        if (Array.Exists(NotWaitedFor, Read("Name").Contains))
            return 0;
        return Read("State")[0] is 'R' or 'D' ? null : long.Parse(Read("voluntary_ctxt_switches"));

        string Read(string name)
        {
            int start = status.IndexOf(name + ":\t", StringComparison.Ordinal) + name.Length + 2;
            return status[start..status.IndexOf('\n', start)];
        }
    }
}
