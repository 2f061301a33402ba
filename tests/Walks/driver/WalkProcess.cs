using System.IO;

namespace Walks;

/// <summary>Where a process of a walk keeps its things. The one that leads has no name.</summary>
internal sealed record Place(string Name, string Output, string Data, Uri Server);

/// <summary>The life of a walk's processes: the one that leads, with the server and the clock, and those of further clients.</summary>
internal static class WalkProcess
{
    /// <summary>Every walk begins then, so that what it meets changes neither with the calendar nor with the time zone: a Sunday, and the last day of a season.</summary>
    private static readonly DateTimeOffset Today = new(new DateTime(2026, 12, 27, 10, 0, 0, DateTimeKind.Local));

    public static int Lead(string name)
    {
        string output = Path.GetFullPath(Path.Combine(BattleContent.FindFolder(), "..", "artifacts", "walks", name.Replace(':', '-')));
        if (Directory.Exists(output))
            Directory.Delete(output, true);
        Directory.CreateDirectory(output);
        string data = Directory.CreateTempSubdirectory("walk").FullName;
        var clock = new WalkClock(Today);
        using var watch = new Watch(Path.Combine(output, "log.txt"));
        var walk = Create(name);
        try
        {
            using var server = new WalkServer(Path.Combine(data, "server"));
            walk.Lead(name, new Place("", output, data, server.Address), clock, watch, server);
            return 0;
        }
        catch (Exception failure)
        {
            Console.WriteLine(Describe(failure));
            Console.WriteLine($"Pictures and logs: artifacts/walks/{Path.GetFileName(output)}");
            return 1;
        }
        finally
        {
            Directory.Delete(data, true);
        }
    }

    public static int Follow(string name, string[] arguments)
    {
        var place = new Place(arguments[0], arguments[1], arguments[2], new Uri(arguments[3]));
        var clock = new WalkClock(DateTimeOffset.FromUnixTimeMilliseconds(long.Parse(arguments[4])));
        using var watch = new Watch(Path.Combine(place.Output, $"log-{place.Name}.txt"));
        Create(name).Follow(place, clock, watch, new Leader(arguments[5], arguments[6]));
        return 0;
    }

    /// <summary>The reason, and the lines of the walk that led there.</summary>
    public static string Describe(Exception failure) => failure is not WalkException ? failure.ToString() : string.Join('\n',
        failure.StackTrace!.Split('\n').Where(line => line.Contains("Walks") && line.Contains(":line") && !line.Contains("driver")).Prepend(failure.Message));

    private static Walk Create(string name) => (Walk)Activator.CreateInstance(WalkRunner.All[name.Split(':')[0]])!;
}

internal sealed class WalkException(string message) : Exception(message);
