/*
 * Gathers faults from the logs, from the engine and from the screen until the walk asks for them.
 * Note writes a line to the log file and passes errors on to Add, which LookAtScreen and the
 * engine's events also use. Add drops what was announced or already seen, and TakeFaults hands
 * over the rest and empties the list. Messages can come from several threads, so the lists and the
 * file are touched only under the lock on the log writer.
 */
using System.IO;
using System.Text.RegularExpressions;

namespace Walks;

/// <summary>The client catches nearly every exception, so a broken screen looks quiet. This notices what a player would only feel.</summary>
internal sealed partial class Watch : IDisposable
{
    private const int LongestFault = 2500;
    private const int MostFaults = 25;

    private readonly StreamWriter log;
    private readonly List<string> faults = [];
    private readonly List<string> announced = [];
    private readonly HashSet<string> seen = [];

    public Watch(string logPath)
    {
        LogPath = logPath;
        log = new StreamWriter(new FileStream(logPath, FileMode.Append, FileAccess.Write, FileShare.Read)) { AutoFlush = true };
        SCDebug.SetInstance(new Silence());
        SCDebug.Logged += (level, text) => Note(level.ToString(), text, level >= DebugLevel.Error);
    }

    public string LogPath { get; }

    /// <summary>After the engine has started.</summary>
    public void ListenToEngine()
    {
        // Subscribes anew at each call, so a second call would write every line twice.
        EngineLog.IsPrinted = false;
        EngineLog.Missed += (kind, name) => Add($"Missing {kind}: {name}");
        EngineLog.Written += (kind, text, trace) =>
        {
            if (!PrintedByGame().IsMatch(text))
                Note(kind.ToString(), kind >= LogKind.Error ? text + "\n" + trace : text, kind >= LogKind.Error);
        };
    }

    /// <summary>
    /// Must come before the error does, since Add compares only as a fault arrives. A part of the
    /// fault's text is enough, and it counts for the life of this watch.
    /// </summary>
    public void Announce(string error)
    {
        lock (log)
            announced.Add(error);
    }

    public void Note(string kind, string text, bool isError = false)
    {
        lock (log)
        {
            if (log.BaseStream != null)
                log.WriteLine($"{GameClock.Elapsed.TotalSeconds,8:0.00} {kind}: {text}");
        }
        if (isError)
            Add("Error in the log: " + text);
    }

    public void LookAtScreen()
    {
        foreach (var widget in EngineHost.Current.WidgetSystem.Widgets)
        {
            // A sprite with a name but no picture counts only where a player could see it; hidden
            // ones may be incomplete.
            if (widget is UISprite { SpriteName.Length: > 0, Sprite: null } sprite && Sight.WhyUnseen(sprite) == null)
                Add($"Missing sprite: {sprite.SpriteName} in {Sight.PathOf(sprite.SceneObject)}");
            else if (widget is UILabel label && IsUnfit(label.Text) && Sight.WhyUnseen(label) == null)
                Add($"Unfinished text: \"{label.Text}\" in {Sight.PathOf(label.SceneObject)}");
        }
    }

    /// <summary>All that has gone wrong since the last call, or null.</summary>
    public string? TakeFaults()
    {
        lock (log)
        {
            // What goes beyond the first 25 is dropped by the Clear below and doesn't come back,
            // as Add remembers it as seen.
            string? all = faults.Count == 0 ? null : string.Join("\n", faults.Take(MostFaults));
            faults.Clear();
            return all;
        }
    }

    public void Dispose()
    {
        lock (log)
            log.Dispose();
    }

    private static bool IsUnfit(string? text) => text != null && (Unfilled().IsMatch(text) || (FixedTexts.Language == "en" && Chinese().IsMatch(text)));

    /// <summary>
    /// A placeholder left in the text, such as "{0}" or "{#1:", matches, while "{name}" doesn't.
    /// </summary>
    [GeneratedRegex(@"\{#?\d+[}:<]|Unknown string|FmtError")]
    private static partial Regex Unfilled();

    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}")]
    private static partial Regex Chinese();

    [GeneratedRegex(@"^\[[A-Z] \d")]
    private static partial Regex PrintedByGame();

    public void Add(string fault)
    {
        lock (log)
        {
            // Only the first line tells faults apart, so the same error with another stack trace
            // is reported once. The set of seen lines isn't cleared by TakeFaults, so a fault that
            // repeats every frame fails a walk only once.
            if (!announced.Exists(fault.Contains) && seen.Add(fault.Split('\n')[0]))
                faults.Add(fault.Length > LongestFault ? fault[..LongestFault] + "…" : fault);
        }
    }

    /// <summary>Until the game sets its own sink, and for the server.</summary>
    private sealed class Silence : AbstractDebug
    {
        public override DebugLevel LogLevelMinimum => DebugLevel.Info;

        public override bool NeedsMethod(DebugLevel level) => false;

        public override void Log(DebugLevel level, string message, string messageShort,
            ClientEventPairList parameters, object context, string currentMethod, DebugOptions options)
        {
        }
    }
}
