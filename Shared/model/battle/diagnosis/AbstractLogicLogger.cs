namespace com.stonecrow.vyr.entities.battle;

/// <summary>Where the rules of a battle log. Nothing that a logger does changes the battle.</summary>
public abstract class AbstractLogicLogger
{
    /// <summary>Whether anyone reads debug lines; ask before building a long one.</summary>
    public virtual bool DebugOn => true;

    public abstract void trace(string message);
    public abstract void debug(string message);
    public abstract void info(string message);
    public abstract void warning(string message);
    public abstract void error(string message);

    /// <param name="shortMessage">Groups equal reports.</param>
    public abstract void error(string message, string shortMessage);

    public abstract void exception(Exception error);
    public abstract void exception(string message, Exception error);
    public abstract void exception(string message, string shortMessage, Exception error);

    public virtual void logToFile(string message) => debug(message);
}
