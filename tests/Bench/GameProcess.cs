using System.Diagnostics;

namespace Bench;

/// <summary>The life of one game, in a process of its own.</summary>
internal static class GameProcess
{
    private const int PatienceMs = 180_000;

    /// <param name="beginning">Of the line that the game writes when it has been measured.</param>
    public static string Run(string bench, string beginning, params string[] arguments)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(GameProcess).Assembly.Location, bench, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        game.BeginErrorReadLine();
        var output = game.StandardOutput.ReadToEndAsync();
        if (!game.WaitForExit(PatienceMs))
            game.Kill();
        return output.Result.Split('\n').LastOrDefault(line => line.StartsWith(beginning))
            ?? throw new InvalidOperationException("The game hasn't come to the end of what is measured.");
    }
}
