using System.Diagnostics;
using System.Text.RegularExpressions;
using System.Threading.Tasks;

namespace Walks;

/// <summary>Finds the walks and runs them side by side. The class <c>FirstStartWalk</c> is the walk "first-start".</summary>
internal static class WalkRunner
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    public static SortedDictionary<string, Type> All { get; } = new(typeof(Walk).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Walk)) && !type.IsAbstract)
        .ToDictionary(type => Regex.Replace(type.Name[..^nameof(Walk).Length], "(?<=.)[A-Z]", "-$0").ToLowerInvariant()));

    public static int Run(string[] names)
    {
        if (names.Length == 0)
            names = [.. All.Keys];
        int passed = 0;
        var sideBySide = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount * 3 / 4, 1) };
        System.Threading.Tasks.Parallel.ForEach(System.Collections.Concurrent.Partitioner.Create(names, loadBalance: true), sideBySide, name =>
        {
            var watch = Stopwatch.StartNew();
            string? failure = All.ContainsKey(name.Split(':')[0]) ? Play(name) : "There is no such walk. There are: " + string.Join(", ", All.Keys);
            lock (All)
            {
                Console.WriteLine($"{(failure == null ? "ok  " : "FAIL")} walk {name} ({watch.Elapsed.TotalSeconds:0} s)");
                if (failure == null)
                    passed++;
                else
                    Console.WriteLine(failure);
            }
        });
        Console.WriteLine($"{passed} passed, {names.Length - passed} failed");
        return passed == names.Length ? 0 : 1;
    }

    /// <summary>This program once more.</summary>
    public static Process StartSelf(IEnumerable<string> arguments) =>
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, IsRunByHost ? arguments.Prepend(typeof(Walk).Assembly.Location) : arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

    private static bool IsRunByHost => Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";

    /// <summary>Why it failed, or null.</summary>
    private static string? Play(string name)
    {
        using var process = StartSelf(["--play", name]);
        var (output, errors) = (process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        if (!process.WaitForExit(Patience))
        {
            process.Kill(entireProcessTree: true);
            return "It didn't end.";
        }
        return process.ExitCode == 0 ? null : output.Result + errors.Result;
    }
}
