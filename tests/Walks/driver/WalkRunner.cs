/*
 * Plays each named walk in a child process of this same program, so one that crashes or hangs
 * can't take the others along. Run fills in the names, lets the ordinary walks run side by side
 * and only then those in real time, one by one. Passes turns a walk into a printed verdict, and
 * Play does the work of starting, waiting and collecting the output. Nothing but the exit code of
 * the child decides.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Walks;

/// <summary>Finds the walks and runs them side by side. The class <c>FirstStartWalk</c> is the walk "first-start".</summary>
internal static class WalkRunner
{
    /// <summary>Only ends what hangs: on a busy machine a long walk takes its time.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(20);

    /// <summary>
    /// Three quarters of the processors, rounded down: 6 of 8. A single one gives 0, which is
    /// raised to 1.
    /// </summary>
    private static readonly int SideBySide = Math.Max(Environment.ProcessorCount * 3 / 4, 1);

    /// <summary>
    /// A hyphen goes before every capital but the first, as the pattern asks for a character in
    /// front of it. Two walks that come to the same name would throw here.
    /// </summary>
    public static SortedDictionary<string, Type> All { get; } = new(typeof(Walk).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Walk)) && !type.IsAbstract)
        .ToDictionary(type => Regex.Replace(type.Name[..^nameof(Walk).Length], "(?<=.)[A-Z]", "-$0").ToLowerInvariant()));

    public static int Run(string[] names)
    {
        if (names.Length == 0)
            names = [.. All.Keys];
        // An unknown name finds no type, so it lands among the ordinary ones and fails in Passes
        // with the list of walks.
        var byPace = names.ToLookup(name => Find(name)?.IsDefined(typeof(InRealTimeAttribute), false) == true);
        int passed = Partitioner.Create(byPace[false].ToArray(), loadBalance: true).AsParallel().WithDegreeOfParallelism(SideBySide).Count(Passes)
            + byPace[true].Count(Passes);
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

    /// <summary>
    /// Under the dotnet host the process path is the host's, so the assembly has to come first
    /// among the arguments.
    /// </summary>
    private static bool IsRunByHost => Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";

    /// <summary>
    /// What follows a colon is left to the walk itself; "a:b" finds the walk "a".
    /// </summary>
    private static Type? Find(string name) => All.GetValueOrDefault(name.Split(':')[0]);

    private static bool Passes(string name)
    {
        var watch = Stopwatch.StartNew();
        string? failure = Find(name) != null ? Play(name) : "There is no such walk. There are: " + string.Join(", ", All.Keys);
        string heading = $"walk {name} ({watch.Elapsed.TotalSeconds:0} s)";
        Console.WriteLine(failure == null ? $"ok   {heading}" : $"FAIL {heading}\n{failure}");
        return failure == null;
    }

    /// <summary>Why it failed, or null.</summary>
    private static string? Play(string name)
    {
        using var process = StartSelf(["--play", name]);
        // Both streams are read while the child runs. If they were read only after the wait, a
        // full pipe would block the child until Patience ran out.
        var (output, errors) = (process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        if (!process.WaitForExit(Patience))
        {
            process.Kill(entireProcessTree: true);
            return "It didn't end.";
        }
        return process.ExitCode == 0 ? null : output.Result + errors.Result;
    }
}

/// <summary>A walk that measures real seconds. It runs after the others, with the machine to itself.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class InRealTimeAttribute : Attribute;
