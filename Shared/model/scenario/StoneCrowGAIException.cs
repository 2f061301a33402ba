/*
 * Carries the message that GAICheck builds for a failed check, and can wrap another exception as
 * its cause.
 */
namespace com.stonecrow.vyr.entities.gai;

/// <summary>A mission script is wrong.</summary>
public class StoneCrowGAIException : StoneCrowException
{
    public StoneCrowGAIException()
    {
    }

    public StoneCrowGAIException(string message)
        : base(message)
    {
    }

    public StoneCrowGAIException(string message, Exception cause)
        : base(message, cause)
    {
    }

    /// <summary>
    /// The message is left empty here, so the reason has to be read from the cause.
    /// </summary>
    public StoneCrowGAIException(Exception cause)
        : base("", cause)
    {
    }
}
