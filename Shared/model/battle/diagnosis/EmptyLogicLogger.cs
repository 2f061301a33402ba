/*
 * Turns logging off for the rules of a battle. Callers that ask DebugOn can skip building a long
 * line, and what the others pass is dropped. logToFile needs no override, since the base hands it
 * to debug, which is empty here.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>Drops every message.</summary>
public sealed class EmptyLogicLogger : AbstractLogicLogger
{
    public override bool DebugOn => false;

    public override void trace(string message) { }
    public override void debug(string message) { }
    public override void info(string message) { }
    public override void warning(string message) { }
    public override void error(string message) { }
    public override void error(string message, string shortMessage) { }
    public override void exception(Exception error) { }
    public override void exception(string message, Exception error) { }
    public override void exception(string message, string shortMessage, Exception error) { }
}
