namespace com.stonecrow.common.network;

/// <summary>Follows one attempt to connect.</summary>
public interface INetworkConnectionAsyncResult : IAsyncResult
{
    /// <summary>0 after a success, else the socket's code or one of those of <see cref="Network"/>.</summary>
    int SocketErrorCode { get; }
}
