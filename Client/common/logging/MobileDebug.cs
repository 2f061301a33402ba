/*
 * Sends a log entry two ways: to EmberLogHandler, if there is one, and to the printed log, if its
 * level reaches LogLevelMinimum. Log does the recording first, so entries hidden from the player
 * still reach the handler. Messages too long for one print go through Split and are printed under
 * numbered headers.
 */
namespace com.stonecrow.ember.logging;

/// <summary>
/// The sink of the game: records every entry for error reports, then prints it if its level is shown.
/// Long entries are printed in numbered pieces.
/// </summary>
public class MobileDebug : AbstractDebug
{
    private const int PrintedLengthMax = 1024;
    private const int PieceLengthMax = 985;

    static MobileDebug() => EmberDebugHelpers.AddDebugType(typeof(MobileDebug));

    /// <summary>Players see errors only, testers everything.</summary>
    public override DebugLevel LogLevelMinimum =>
        ApplicationUtils.IsProduction && !ClientContext.IsTester ? DebugLevel.Error : base.LogLevelMinimum;

    /// <summary>
    /// With a handler present any level is taken, so Log can receive entries below the printed
    /// minimum and has to test the level itself.
    /// </summary>
    public override bool Takes(DebugLevel level) => EmberLogHandler.Instance != null || base.Takes(level);

    /// <summary>Only reports name it.</summary>
    public override bool NeedsMethod(DebugLevel level) => level >= DebugLevel.Error;

    public override void Log(DebugLevel level, string message, string messageShort,
        ClientEventPairList? parameters, object? context, string currentMethod, DebugOptions options)
    {
        var time = Utils.GetDateTime();
        var prefix = EmberDebugHelpers.GetFormattedTime(level, time);
        var isError = level >= DebugLevel.Error;
        var stackTrace = isError ? EmberDebugHelpers.ExtractStackTrace(1) : "";
        var handler = EmberLogHandler.Instance;
        if (handler != null && isError)
            handler.PushErrorMessage(level, message, messageShort, parameters, prefix, stackTrace, currentMethod, options);
        else if (handler != null)
            handler.PushLogMessage(prefix + message);
        if (level < LogLevelMinimum)
            return;

        // Added after the handler was called, which gets the trace as an argument of its own. From
        // here on the trace counts towards the printed length.
        if (isError)
            message += "\n\n" + stackTrace;
        if (prefix.Length + message.Length < PrintedLengthMax)
        {
            EmberDebugHelpers.PrintLog(level, prefix + message, context);
            return;
        }
        var header = "[" + level.GetLevelName() + " " + Utils.FormattedTimeWithNow(time) + " ";
        var pieces = Split(message);
        for (var i = 0; i < pieces.Count; i++)
            EmberDebugHelpers.PrintLog(level, header + (i + 1) + "/" + pieces.Count + "] " + pieces[i], context);
    }

    /// <summary>Cuts at line breaks where there are any.</summary>
    internal static List<string> Split(string text)
    {
        var pieces = new List<string>(12);
        for (var start = 0; start < text.Length;)
        {
            // Without line breaks, 2000 characters are cut into 0 to 985, 985 to 1970 and 1970 to
            // 2000.
            var end = start + Math.Min(PieceLengthMax, text.Length - start);
            var next = end;
            // Searches backwards within this window only. The last window is cut too: "a", a line
            // break and "b" become "a..." and "...b".
            var lineEnd = text.LastIndexOf('\n', end - 1, end - start);
            if (lineEnd >= 0)
            {
                end = lineEnd;
                next = lineEnd + 1;
            }
            // A line break at the start of the window leaves no text, so no piece is added, yet
            // start still moves on by one and the loop ends.
            if (end > start)
                pieces.Add((start > 0 ? "..." : "") + text[start..end] + (next < text.Length ? "..." : ""));
            start = next;
        }
        return pieces;
    }
}
