using System.IO;
using com.stonecrow.common.utils;

namespace com.stonecrow.common.logging;

/// <summary>Prints to the console: errors to the error stream, the rest to the output.</summary>
public sealed class ConsoleDebug(DebugLevel minimum = DebugLevel.Debug) : AbstractDebug
{
    public override DebugLevel LogLevelMinimum => minimum;

    public override bool NeedsMethod(DebugLevel level) => false;

    public override void Log(DebugLevel level, string message, string messageShort,
        ClientEventPairList parameters, object context, string currentMethod, DebugOptions options)
    {
        var output = level < DebugLevel.Error ? Console.Out : Console.Error;
        try
        {
            output.WriteLine(EmberDebugHelpers.GetFormattedTime(level, Utils.GetDateTime()) + message);
        }
        catch (IOException)
        {
            // The console may lead to a file on a full disk, and there is nowhere else to say it.
        }
    }
}
