/*
 * Gives transport errors a type of their own, so that a catch clause can tell them from other
 * SCException errors; the constructors only pass their arguments on.
 */
using com.stonecrow.common.logging;

namespace com.stonecrow.common.network;

/// <summary>An error of the transport.</summary>
public class NetworkException : SCException
{
    public NetworkException(string message)
        : base(message)
    {
    }

    public NetworkException(string message, ClientEventPairList parameters)
        : base(message, parameters)
    {
    }

    /// <summary>
    /// A bare null as second argument fits several overloads and doesn't compile without a cast.
    /// </summary>
    public NetworkException(string message, string shortMessage)
        : base(message, shortMessage)
    {
    }

    public NetworkException(string message, Exception innerException)
        : base(message, innerException)
    {
    }

    public NetworkException(string message, ClientEventPairList parameters, Exception innerException)
        : base(message, parameters, innerException)
    {
    }

    public NetworkException(string message, string shortMessage, Exception innerException)
        : base(message, shortMessage, innerException)
    {
    }
}
