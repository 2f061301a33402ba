/*
 * Passes the model's messages to SCDebug, with a prefix that sets them apart from the client's own
 * lines. Trace goes out at debug level, and the short overloads of error and exception call the
 * longer ones with a fixed short message.
 */
namespace com.stonecrow.vyr.scenes.battle.logging;

/// <summary>Lets the model write into the client's log.</summary>
public sealed class ClientLogicLogger : AbstractLogicLogger
{
    private const string Prefix = "Logic::";

    public override void trace(string message) => debug(message);

    public override void debug(string message) => SCDebug.Debug(Prefix + message);

    public override void info(string message) => SCDebug.Info(Prefix + message);

    public override void warning(string message) => SCDebug.Warning(Prefix + message);

    public override void error(string message) => error(message, "Error");

    public override void error(string message, string shortMessage) => SCDebug.Error(Prefix + message, Prefix + shortMessage);

    /// <summary>
    /// There is no text to prefix here, so this entry goes out without "Logic::".
    /// </summary>
    public override void exception(Exception error) => SCDebug.Exception(error);

    public override void exception(string message, Exception error) => exception(message, "Exception", error);

    public override void exception(string message, string shortMessage, Exception error) => SCDebug.Exception(Prefix + message, Prefix + shortMessage, error);
}
