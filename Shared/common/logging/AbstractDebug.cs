namespace com.stonecrow.common.logging;

/// <summary>Receives every entry of <see cref="SCDebug"/>, on whatever thread logs.</summary>
public abstract class AbstractDebug
{
    /// <summary>The lowest level that is printed.</summary>
    public virtual DebugLevel LogLevelMinimum => DebugLevel.Debug;

    /// <param name="messageShort">Groups error reports; empty below <see cref="DebugLevel.Error"/>.</param>
    /// <param name="context">The object of the scene that the entry is about, or null.</param>
    /// <param name="currentMethod">The full name of the method that the entry is attributed to.</param>
    public abstract void Log(DebugLevel level, string message, string messageShort,
        ClientEventPairList parameters, object context, string currentMethod, DebugOptions options);

    /// <summary>Whether entries of the level are of any use here. For others no text is ever built.</summary>
    public virtual bool Takes(DebugLevel level) => level >= LogLevelMinimum;

    /// <summary>
    /// Whether entries of the level need the name of the method that logs. Finding it costs more than
    /// all the rest; without it entries carry an empty name.
    /// </summary>
    public virtual bool NeedsMethod(DebugLevel level) => true;
}
