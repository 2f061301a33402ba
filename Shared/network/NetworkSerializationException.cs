using com.stonecrow.common.logging;

namespace com.stonecrow.common.network;

/// <summary>A frame that can't be written or read. The connection can't go on after it.</summary>
public class NetworkSerializationException : NetworkException
{
    public NetworkSerializationException(string message)
        : base(message)
    {
    }

    public NetworkSerializationException(string message, ClientEventPairList parameters)
        : base(message, parameters)
    {
    }

    public NetworkSerializationException(string message, Exception innerException)
        : base(message, innerException)
    {
    }

    public NetworkSerializationException(string message, ClientEventPairList parameters, Exception innerException)
        : base(message, parameters, innerException)
    {
    }
}
