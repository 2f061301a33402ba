/*
 * Prefixes each message with its formatted time and hands it with its level and context to
 * PrintLog, leaving the short text, parameters and options unused.
 */
namespace com.stonecrow.ember.logging;

/// <summary>Prints every entry, and nothing more.</summary>
public class EmberEditorDebug : AbstractDebug
{
    static EmberEditorDebug() => EmberDebugHelpers.AddDebugType(typeof(EmberEditorDebug));

    /// <summary>
    /// Log doesn't read currentMethod, so no level asks for it.
    /// </summary>
    public override bool NeedsMethod(DebugLevel level) => false;

    public override void Log(DebugLevel level, string message, string messageShort, ClientEventPairList? parameters, object? context,
        string currentMethod, DebugOptions options) =>
        EmberDebugHelpers.PrintLog(level, EmberDebugHelpers.GetFormattedTime(level, Utils.GetDateTime()) + message, context);
}
