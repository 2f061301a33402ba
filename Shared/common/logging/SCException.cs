namespace com.stonecrow.common.logging;

/// <summary>
/// An error with a short message, by which reports are grouped, and parameters, which the log
/// and the reports show beside the message.
/// </summary>
public class SCException : Exception
{
    private string m_messageFormatted;
    private string m_shortMessage;

    public SCException()
    {
    }

    public SCException(string message)
        : this(message, message, null)
    {
    }

    public SCException(string message, ClientEventPairList parameters)
        : this(message, parameters, null)
    {
    }

    public SCException(string message, string shortMessage)
        : this(message, shortMessage, null)
    {
    }

    public SCException(string message, Exception innerException)
        : this(message, message, innerException)
    {
    }

    public SCException(string message, ClientEventPairList parameters, Exception innerException)
        : this(message, message, innerException)
    {
        Parameters = parameters;
    }

    public SCException(string message, string shortMessage, Exception innerException)
        : base(message, innerException)
    {
        m_shortMessage = shortMessage;
    }

    /// <summary>The message with the parameters that were there at the first reading.</summary>
    public override string Message => m_messageFormatted ??= EmberDebugHelpers.FormatMessageWithParameters(base.Message, Parameters);

    public string ShortMessage => m_shortMessage ??= base.Message;

    public ClientEventPairList Parameters { get; set; }
}
